/*
 * Tests the chart component twice: inside the app, and as the bare page that a phone loads into a
 * web view. The first journey taps one point of the canvas again and again and reads from the
 * tooltip which figures and which zoom are in force. The second plays the part of the web view: it
 * supplies the bridge, runs the same scripts, posts an option and listens to the messages that
 * come back.
 */
import assert from 'node:assert/strict'
import { buildChartScript, resizeScript } from '@/components/chart/script'
import type { ChartBridgeMessage } from '../../../web-pages/chart/messages'
import { chartIn, draw, heard } from '../../steps'
import { journey } from '../../support'

journey('a chart answers to taps, keeps its zoom under new figures, and takes names as names', async (app) => {
  const { page } = app

  await app.login('owner')
  await app.open('ChartSample')
  const chart = chartIn(page)
  const canvas = chart.locator('canvas')
  const tap = (x: number, y: number) => canvas.click({ position: { x, y } })

  await tap(46, 240)
  await page.getByText('2026-06-15 00:00 "><img src=x onerror=alert(1)>').waitFor()
  // The name holds markup and must appear letter by letter; read as HTML, this text would not be
  // found.
  await chart.getByText('"><img src=x onerror=alert(1)>').waitFor()
  // The s flag lets the dot cross the line breaks between date and value.
  assert.match(await chart.innerText(), /06月15日 00:00\s.*100\.00\s+kW/s)

  await draw(canvas, 149, 0, { x: 38, y: 295 })
  await page.getByText('新的数据').click()
  // The point that stood for 00:00 now falls between 10:00 and 19:00, so the zoom has outlived the
  // new figures. After the redraw below it gives 200.00 instead of 21x.00, so there the zoom is
  // gone.
  await tap(46, 240)
  await chart.getByText(/^06月15日 1\d:00$/).waitFor()
  await chart.getByText(/^21\d\.00$/).waitFor()

  await page.getByText('重新绘制').click()
  await tap(46, 240)
  await chart.getByText('200.00').waitFor()
  await tap(330, 12)
  await page.getByText('图例 true,false').waitFor()

  await page.setViewportSize({ width: 320, height: 700 })
  await chart.locator('canvas[style*="width: 320px"]').waitFor()
})

journey(
  'a phone draws the same chart on a page of its own, and speaks with it over the bridge of its web view',
  async (app) => {
    const { page, simulator } = app
    const told: ChartBridgeMessage[] = []

    await page.exposeFunction('tell', (text: string) => told.push(JSON.parse(text)))
    await page.goto(`${simulator.url}/pages/tpl.html`)
    // Set after the page has loaded, since loading would wipe it, and before the chart script
    // runs, so that its first message is not lost.
    await page.evaluate('window.ReactNativeWebView = { postMessage: tell }')
    await page.evaluate(buildChartScript({ windowMountVar: 'windowVariable' }, { width: 300, height: 200 }))
    const option = { xAxis: { data: ['一月', '二月'] }, yAxis: {}, series: [{ type: 'bar', data: [3, 5] }] }
    await page.evaluate((text) => window.postMessage(text), JSON.stringify(option))
    await page.locator('canvas').click({ position: { x: 220, y: 115 } })
    await heard('the app hears of the tap', () => told.some((message) => message.type === 'zrClick'))
    // The ready message has to come first; others may lie between it and the tap. The value is the
    // index of the bar: x 220 of 300 lies in the right half, which is the second month, so 1.
    assert.deepEqual(
      [told[0], told.find(({ type }) => type === 'zrClick')],
      [{ type: 'ready' }, { type: 'zrClick', value: 1 }],
    )
    await page.evaluate(resizeScript({ width: 200, height: 200 }))
    await page.locator('canvas[style*="width: 200px"]').waitFor()
  },
)
