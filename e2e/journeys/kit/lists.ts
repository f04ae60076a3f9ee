/*
 * Takes one long list through failure, retry, refresh, loading on and a filter. The simulator
 * holds 60 stations, so the rows cannot all come with the first page. The filter comes last
 * because it needs a list that is scrolled far down.
 */
import assert from 'node:assert/strict'
import { drag, heard, pullToRefresh } from '../../steps'
import { journey } from '../../support'

journey(
  'a list can be loaded after a failure, loads on, is pulled to refresh and takes its condition from a picking screen',
  { simulator: { stations: 60 } },
  async (app) => {
    const { page, simulator } = app

    await app.login('owner')
    simulator.faults.add({ path: '/status/list', code: 'B0001', errorMsg: '系统繁忙', times: 1 })
    await app.open('ListSample')
    await page.getByText('加载失败，点击重试').click()
    const row = page.getByText(/^\d 个系统$/)
    await row.nth(12).waitFor()

    const again = await pullToRefresh(page, '/status/list')
    // A refresh has to ask for the first page again.
    assert.equal(again.request().postDataJSON().current, 1)
    await row.nth(12).waitFor()

    for (let swipes = 0; swipes < 4; swipes++) await drag(page, 700, 100)
    await row.nth(25).waitFor()

    // A turn of the wheel leads at once to the end of what has come.
    await page.mouse.move(187, 500)
    // The wheel turns inside the check, so every new look also scrolls further.
    await heard('all have come', async () => {
      await page.mouse.wheel(0, 9000)
      return (await row.count()) > 55
    })

    // So low that one page of rows does not fit.
    await page.setViewportSize({ width: 375, height: 500 })
    await page.getByText('选择省份').click()
    await page.getByText('江苏', { exact: true }).click()
    const elsewhere = page.getByText(/^(杭州|宁波|绍兴|广州|济南)/).filter({ visible: true })
    await elsewhere.first().waitFor({ state: 'detached' })
    await page.getByText('无锡').first().waitFor()
    await heard('the new rows are shown from their beginning', async () => {
      const first = await row.first().boundingBox()
      // A list that kept its old scroll position would have its first row above this height.
      return first !== null && first.y > 100
    })
  },
)
