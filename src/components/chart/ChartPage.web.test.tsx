import { act } from 'react'
import { createRoot } from 'react-dom/client'
import type { ChartBridgeMessage } from '../../../web-pages/chart/messages'
import { ChartPage } from './ChartPage.web'

jest.mock('./chartCode', () => ({ loadChartCode: () => Promise.resolve() }))

test('a tap reaches the page as it is now, not as it was when the chart was drawn', async () => {
  let post = (_message: ChartBridgeMessage) => {}
  window.drawChart = (_main, _start, tell) => {
    post = tell
    return { draw() {}, resize() {}, dispose() {} }
  }
  const root = createRoot(document.createElement('div'))
  const heard: string[] = []
  for (const state of ['before', 'now'])
    await act(async () =>
      root.render(
        <ChartPage
          settings={{}}
          size={{ width: 300, height: 200 }}
          backgroundColor="white"
          onMessage={({ type }) => heard.push(`${state}: ${type}`)}
        />,
      ),
    )
  post({ type: 'zrClick', value: 1 })
  expect(heard).toEqual(['before: ready', 'now: zrClick'])
  await act(async () => root.unmount())
})
