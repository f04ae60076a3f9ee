import assert from 'node:assert/strict'
import { test } from 'node:test'
import { draw, webPageIn } from '../../steps'
import { openApp } from '../../support'

test('a chart answers to taps, keeps its zoom under new figures, and takes names as names', async () => {
  const app = await openApp()
  const { page, simulator } = app
  const loaded = new Set<string>()
  page.on('request', (request) => {
    if (request.frame() !== page.mainFrame()) loaded.add(request.url())
  })
  try {
    await app.login('owner')
    await app.open('ChartSample')
    const chart = webPageIn(page)
    const canvas = chart.locator('canvas')
    const tap = (x: number, y: number) => canvas.click({ position: { x, y } })

    await tap(46, 240)
    await page.getByText('2026-06-15 00:00 "><img src=x onerror=alert(1)>').waitFor()
    await chart.getByText('"><img src=x onerror=alert(1)>').waitFor()
    assert.match(await chart.locator('#main').innerText(), /06月15日 00:00\s.*100\.00\s+kW/s)

    await draw(canvas, 149, 0, { x: 38, y: 295 })
    await page.getByText('新的数据').click()
    await tap(46, 240)
    await chart.getByText(/^06月15日 1\d:00$/).waitFor()
    await chart.getByText(/^21\d\.00$/).waitFor()

    await page.getByText('重新绘制').click()
    await tap(46, 240)
    await chart.getByText('200.00').waitFor()
    await tap(330, 12)
    await page.getByText('图例 true,false').waitFor()

    await page.setViewportSize({ width: 320, height: 700 })
    await chart.locator('#main[style*="width: 320px"] canvas[style*="width: 320px"]').waitFor()

    assert.deepEqual([...loaded], [`${simulator.url}/pages/tpl.html`, `${simulator.url}/pages/chart.js`])
    assert.deepEqual(app.errors, [])
  } finally {
    await app.close()
  }
})
