import { act, renderHook } from '@testing-library/react-native'
import { updateUserInfo } from '@/store/actions'
import { stores } from '@/store/stores'
import { clients } from './clients'
import { groups } from './endpoints/groups'
import type { Endpoint } from './endpoints/types'
import type { ApiResponse } from './request/Request'
import { type RequestOptions, useRequest } from './useRequest'

const { user } = groups['3.0']
const answer = (data: unknown): ApiResponse => ({ code: '00000', errorMsg: '', data })

/** Calls in flight, oldest first. Each ends when the test says so, or when it is aborted. */
let calls: { answer(data: unknown): void; refuse(text: string): void }[]

beforeEach(() => {
  calls = []
  jest.spyOn(clients['3.0'], 'send').mockImplementation(
    (_endpoint, _params, { signal } = {}) =>
      new Promise((resolve, reject) => {
        signal?.addEventListener('abort', () => reject('canceled'))
        calls.push({ answer: (data) => resolve(answer(data) as never), refuse: reject })
      }),
  )
})

async function open(options?: RequestOptions) {
  const { result, rerender } = await renderHook(() => useRequest(user.current as Endpoint, options))
  const outcomes: Promise<unknown>[] = []
  return {
    state: () => result.current[0],
    /** How each run ends, oldest first. */
    outcomes,
    run: () =>
      act(() => {
        const outcome = result.current[1]().then(
          ({ data }) => data,
          (text) => `failed: ${text}`,
        )
        outcomes.push(outcome)
      }),
    abort: () => act(async () => result.current[2].abort()),
    settle: (settle: () => void) => act(async () => settle()),
    result,
    rerender,
  }
}

test('tells what is under way, what came and what went wrong', async () => {
  const { state, run, outcomes, settle } = await open()
  expect(state()).toEqual({ loading: false })

  await run()
  expect(state()).toEqual({ loading: true })
  await settle(() => calls[0]?.answer('a'))
  expect(await outcomes[0]).toBe('a')
  expect(state()).toEqual({ loading: false, data: answer('a'), error: undefined })

  await run()
  expect(state()).toMatchObject({ loading: true, data: answer('a') })
  await settle(() => calls[1]?.refuse('无权限'))
  expect(await outcomes[1]).toBe('failed: 无权限')
  expect(state()).toEqual({ loading: false, data: answer('a'), error: '无权限' })

  await run()
  await settle(() => calls[2]?.answer('b'))
  expect(await outcomes[2]).toBe('b')
  expect(state()).toEqual({ loading: false, data: answer('b'), error: undefined })
})

test('run and abort stay the same from render to render', async () => {
  const { result, rerender } = await open({ parallel: false })
  const [, run, handle] = result.current
  await rerender({})
  expect(result.current[1]).toBe(run)
  expect(result.current[2]).toBe(handle)
})

test('of overlapping runs the newest decides, whatever comes last', async () => {
  const { state, run, outcomes, settle } = await open()
  await run()
  await run()
  await settle(() => calls[1]?.answer('new'))
  expect(state()).toMatchObject({ loading: true, data: answer('new') })
  await settle(() => calls[0]?.answer('old'))
  expect(state()).toMatchObject({ loading: false, data: answer('new') })
  expect(await Promise.all(outcomes)).toEqual(['old', 'new'])
})

test('without "parallel" a new run cancels the one before it', async () => {
  const { state, run, outcomes, settle } = await open({ parallel: false })
  await run()
  await run()
  await settle(() => calls[1]?.answer('new'))
  expect(await Promise.all(outcomes)).toEqual(['failed: canceled', 'new'])
  expect(state()).toEqual({ loading: false, data: answer('new'), error: undefined })
})

test('after an abort the next run goes out as usual', async () => {
  const { state, run, outcomes, abort, settle } = await open()
  await run()
  await abort()
  expect(await outcomes[0]).toBe('failed: canceled')
  expect(state()).toEqual({ loading: false })

  await run()
  await settle(() => calls[1]?.answer('a'))
  expect(await outcomes[1]).toBe('a')
})

test('what a screen was sending as it went stays that of its user', async () => {
  const logIn = (id: string) => stores['3.0'].dispatch(updateUserInfo({ id }))
  await act(() => logIn('his'))
  const { result, unmount } = await renderHook(() => useRequest(user.current as Endpoint))
  const run = async () => {
    let outcome: unknown
    await act(() => {
      outcome = result.current[1]().catch((text) => text)
    })
    return () => outcome
  }
  const first = await run()
  await unmount()
  calls[0]?.answer('a')
  expect(await first()).toEqual(answer('a'))

  const [sent, refused] = [await run(), await run()]
  logIn('hers')
  calls[1]?.answer('b')
  calls[2]?.refuse('无权限')
  const next = await run()
  expect([await sent(), await refused(), await next()]).toEqual(['canceled', 'canceled', 'canceled'])
  expect(calls).toHaveLength(3)
})

test.each([
  ['an endpoint that the workspace lacks', undefined, {}, '暂不支持该功能'],
  ['a required value that is missing', user.show, { id: '' }, '请求必填参数为空'],
])('%s is refused before anything is sent', async (_case, endpoint, params, text) => {
  jest.restoreAllMocks()
  jest.spyOn(console, 'warn').mockImplementation()
  const { result } = await renderHook(() => useRequest(endpoint as Endpoint | undefined))
  await act(async () => expect(result.current[1](params)).rejects.toBe(text))
  expect(result.current[0].error).toBe(text)
})
