/*
 * Visits the home of the parks after a change of product app. It steps through the charts by their
 * units, refreshes the page and opens a station, using the request log and the tracked views to
 * see what the page alone does not show.
 */
import assert from 'node:assert/strict'
import { heard, pullToRefresh } from '../../steps'
import { journey } from '../../support'

journey('the home of the parks shows their totals, refreshes together and leads to a station', async (app) => {
  const { page, simulator } = app
  // Keeps the last part of each path, and of those only the two that a refresh has to ask for.
  const asked = () =>
    simulator.requests
      .map(({ path }) => path.split('/').at(-1) ?? '')
      .filter((name) => ['info', 'station_card'].includes(name))

  await app.login('owner')
  await page.getByRole('button', { name: '切换应用，当前新能源资产管理' }).click()
  await page.getByRole('radio', { name: '园区能碳监测' }).click()
  await page.getByRole('button', { name: '确定' }).click()

  await page.getByText(/^消纳率: [\d.]+%$/).waitFor()
  await page.getByRole('button', { name: '光伏收益' }).click()
  await page.getByText(/^光伏收益: [\d.]+万元$/).waitFor()
  await page.getByRole('button', { name: '第3页' }).click()
  await page.getByRole('button', { name: '二氧化碳减排当量' }).click()
  await page.getByText(/^二氧化碳减排当量: [\d.]+千吨$/).waitFor()

  await page.getByText('今日负荷总用电量').first().waitFor()
  const before = asked().length
  await pullToRefresh(page, '/station_card')
  // The order of the two answers is free, so the names are sorted. One request of each is
  // expected; a repeated one would fail the comparison.
  await heard('both are asked anew', () => asked().slice(before).sort().join() === 'info,station_card')

  await page.getByText('今日负荷总用电量').first().click()
  const view = () => simulator.tracked.find(({ componentId }) => componentId === 'StationDetail')
  await heard('the station is open', () => view() !== undefined)
  // Only the keys are compared: the view must report the station and nothing else.
  assert.deepEqual(Object.keys(view()?.param ?? {}), ['stationId'])
})
