import { act, renderHook } from '@testing-library/react-native'
import { useFresh } from './useFresh'

let mockInFront = true
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => mockInFront, addListener: () => () => {} }),
}))
const mockToast = jest.fn()
jest.mock('@/components/dialog/useToast', () => ({ SHORT: 1500, useToast: () => mockToast }))

test('only the form opens that was asked for last, and nobody hears of one on a screen that he has left', async () => {
  const answers: Record<string, { resolve(record: string): void; reject(reason: string): void }> = {}
  const opened: string[] = []
  const load = (name: string) => new Promise<string>((resolve, reject) => (answers[name] = { resolve, reject }))
  const { result } = await renderHook(() => [0, 1].map(() => useFresh(load, (record) => opened.push(record))))
  const ask = (form: 0 | 1, name: string) => act(async () => void result.current[form]?.[1](name))

  await ask(0, 'first')
  await ask(1, 'second')
  await act(async () => answers.first?.resolve('first'))
  await act(async () => answers.second?.resolve('second'))
  expect(opened).toEqual(['second'])

  await ask(0, 'third')
  mockInFront = false
  await act(async () => answers.third?.reject('系统繁忙'))
  expect(mockToast).not.toHaveBeenCalled()
})
