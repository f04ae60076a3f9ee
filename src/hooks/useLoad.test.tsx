import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { clients } from '@/services/clients'
import { groups } from '@/services/endpoints/groups'
import { RefreshContext, useLoad } from './useLoad'
import { retryAll } from './useRetry'

const mockToast = jest.fn()
jest.mock('@/components/dialog/useToast', () => ({ SHORT: 1500, useToast: () => mockToast }))

const { show } = groups['3.0'].user

/** The station that each call asks for, and how the platform may answer. */
const calls: { params?: object; answer(data: unknown): void; refuse(text: string): void }[] = []
const settle = (answer: () => void) => act(async () => answer())

beforeEach(() => {
  calls.length = 0
  jest.spyOn(clients['3.0'], 'send').mockImplementation(
    (_endpoint, params, { signal } = {}) =>
      new Promise((resolve, reject) => {
        signal?.addEventListener('abort', () => reject('canceled'))
        const answer = (data: unknown) => resolve({ code: '00000', errorMsg: '', data } as never)
        calls.push({ params, answer, refuse: reject })
      }),
  )
})

test('what is shown belongs to the present parameters, and a failure can be tried again', async () => {
  const onFailure = jest.fn()
  const { result, rerender } = await renderHook(
    ({ id }: { id?: number }) => useLoad(show, id ? { id } : null, onFailure),
    { initialProps: {} },
  )
  const shown = () => result.current[0].data?.data

  expect([calls.length, result.current[0].loading]).toEqual([0, false])
  await rerender({ id: 1 })
  await settle(() => calls[0]?.answer('one'))
  await rerender({ id: 1 })
  expect([calls.length, shown()]).toEqual([1, 'one'])

  await rerender({ id: 2 })
  expect(shown()).toBeUndefined()
  await rerender({ id: 3 })
  await settle(() => calls[1]?.answer('two'))
  expect(calls.map(({ params }) => params)).toEqual([{ id: 1 }, { id: 2 }, { id: 3 }])
  await settle(() => calls[2]?.refuse('系统繁忙'))
  expect([shown(), result.current[0].error]).toEqual([undefined, '系统繁忙'])
  expect(onFailure.mock.calls).toEqual([['系统繁忙']])

  // As when the user returns to the app, or tries something else again.
  await act(retryAll)
  await settle(() => calls[3]?.answer('three'))
  expect([shown(), result.current[0].error]).toEqual(['three', undefined])
  await act(retryAll)
  expect(calls).toHaveLength(4)

  // As when one tap asks twice for the same.
  let outcomes: Promise<boolean>[] = []
  await act(() => {
    outcomes = [result.current[1](), result.current[1]()]
  })
  await settle(() => calls[5]?.answer('three again'))
  expect([await Promise.all(outcomes), shown()]).toEqual([[true, true], 'three again'])
})

test('what is renewed asks once, keeps what it had, and tells its user and its screen of a failure', async () => {
  let renewals = 0
  const outcomes: Promise<boolean>[] = []
  const wrapper = ({ children }: { children: ReactNode }) => (
    <RefreshContext value={{ turn: renewals, hear: (outcome) => outcomes.push(outcome) }}>{children}</RefreshContext>
  )
  const { result, rerender } = await renderHook(() => [useLoad(show), useLoad(show, null)] as const, { wrapper })
  await settle(() => calls[0]?.answer('before'))
  renewals = 1
  await rerender({})
  await settle(() => calls[1]?.refuse('系统繁忙'))
  expect([calls.length, result.current[0][0].data?.data]).toEqual([2, 'before'])
  expect([await Promise.all(outcomes), mockToast.mock.calls]).toEqual([[false], [['系统繁忙', 1500]]])
})
