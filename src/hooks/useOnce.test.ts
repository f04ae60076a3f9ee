import { renderHook } from '@testing-library/react-native'
import { isUncertain } from '@/utils/failures'
import { useOnce } from './useOnce'

const LOST = '网络不给力，请稍后重试…'

/** A platform that takes something once and then refuses it. */
async function platform() {
  const state = { isDone: false, losesAnswer: false, isReachable: true }
  const send = jest.fn(async () => {
    if (state.isDone) throw '已处理'
    state.isDone = true
    if (state.losesAnswer) throw LOST
    return 'answer'
  })
  const find = async () => {
    if (!state.isReachable) throw LOST
    return state.isDone && 'found'
  }
  const { result } = await renderHook(() => useOnce(find))
  return { state, send, once: () => result.current(send) }
}

test('what the platform has done counts as done, however its answer was lost, and is never sent again', async () => {
  const { state, send, once } = await platform()
  Object.assign(state, { losesAnswer: true, isReachable: false })
  await expect(once()).rejects.toBe(LOST)
  await expect(once()).rejects.toBe(LOST)
  state.isReachable = true
  await expect(once()).resolves.toBe('found')
  expect(send).toHaveBeenCalledTimes(1)
})

test('a refusal is told at once, although what it refuses is done; what has failed is sent again', async () => {
  const quick = await platform()
  quick.state.isDone = true
  await expect(quick.once()).rejects.toBe('已处理')

  const busy = await platform()
  busy.send.mockRejectedValueOnce('系统繁忙')
  await expect(busy.once()).rejects.toBe('系统繁忙')
  await expect(busy.once()).resolves.toBe('answer')
})

test('a refusal is a success where a lost call of before has arrived meanwhile', async () => {
  const { state, send, once } = await platform()
  send.mockRejectedValueOnce(LOST)
  await expect(once()).rejects.toBe(LOST)
  send.mockImplementationOnce(async () => {
    state.isDone = true
    throw '已处理'
  })
  await expect(once()).resolves.toBe('found')
})

test('after a call that has never left the phone, a refusal is one', async () => {
  const send = jest.fn().mockRejectedValueOnce(LOST).mockRejectedValueOnce('该公司已存在')
  const { result } = await renderHook(() => useOnce(async () => 'another of that name', isUncertain))
  await expect(result.current(send)).rejects.toBe(LOST)
  await expect(result.current(send)).rejects.toBe('该公司已存在')
})

test('once the outcome of a lost call is known, the next one is sent', async () => {
  const send = jest.fn().mockRejectedValueOnce(LOST).mockResolvedValueOnce('next')
  const { result } = await renderHook(() => useOnce(async () => 'found'))
  await expect(result.current(send)).resolves.toBe('found')
  await expect(result.current(send)).resolves.toBe('next')
})
