import { loadChartCode } from './chartCode.web'

test('charts that began without a connection are drawn once it is back', async () => {
  jest.useFakeTimers()
  const scripts = () => document.head.querySelectorAll('script')
  const first = loadChartCode()
  scripts()[0]?.dispatchEvent(new Event('error'))
  expect(scripts()).toHaveLength(0)
  jest.advanceTimersByTime(5000)
  expect(scripts()).toHaveLength(1)
  scripts()[0]?.dispatchEvent(new Event('load'))
  await first
  await loadChartCode()
  expect(scripts()).toHaveLength(1)
  jest.useRealTimers()
})
