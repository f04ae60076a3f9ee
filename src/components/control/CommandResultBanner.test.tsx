import { act, render, screen } from '@testing-library/react-native'
import { type CommandResult, CommandResultBanner } from './CommandResultBanner'

test('every result of a command is shown for a while, also a second one that says the same', async () => {
  jest.useFakeTimers()
  const shown = () => screen.queryByText('【关机】指令下发失败') !== null
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))
  const failure = (): CommandResult => ({ type: 'error', message: '【关机】指令下发失败' })

  await render(<CommandResultBanner />)
  await pass(10_000)
  for (const result of [failure(), failure()]) {
    await screen.rerender(<CommandResultBanner result={result} />)
    await pass(4400)
    await screen.rerender(<CommandResultBanner result={result} />)
    expect(shown()).toBe(true)
    await pass(200)
    expect(shown()).toBe(false)
  }
})
