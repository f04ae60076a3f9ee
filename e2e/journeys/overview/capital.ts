import assert from 'node:assert/strict'
import { survivesOutage } from '../../outage'
import { chartIn, heard, pullToRefresh } from '../../steps'
import { journey, personIn } from '../../support'

journey('a partner sees what the stations bring, looks into a month and follows a figure', async (app) => {
  const { page, simulator } = app

  const repair = simulator.faults.add({ path: '/my/statistics/info', code: 'B0001', errorMsg: '系统繁忙' })
  await app.login('partner')
  await page.getByText('筑光工程有限公司').waitFor()
  await page.getByText('总计收益').waitFor()
  await page.getByRole('button', { name: '切换总计' }).click()
  await page.getByText('总计发电').waitFor()
  await page.getByRole('button', { name: /^电站总数 \d+ 座$/ }).click()
  await page.getByText(/^电站总数 \d+ 座$/).waitFor()

  const chart = chartIn(page).locator('canvas').first()
  await chart.click({ position: { x: 150, y: 120 } })
  await page.getByRole('button', { name: '收起' }).waitFor()
  await page.getByText('自用收益').waitFor()
  await page.getByRole('button', { name: '发电趋势' }).click()
  await page.getByRole('button', { name: '收益趋势' }).waitFor()
  await page.getByText('自用收益').waitFor()

  // Nobody gives an all-clear before the platform has.
  const alarms = page.getByRole('link', { name: /告警管理/ })
  await alarms.getByText('--').waitFor()
  repair()
  await pullToRefresh(page, '/my/statistics/info')
  const counted = Number(await alarms.getByText(/^\d+$/).innerText())
  await alarms.click()
  const levels = page.getByRole('button', { name: /^\d+\s*(紧急|重要|次要|一般)$/ })
  await heard('as many alarms as the home says', async () => {
    const counts = (await levels.allInnerTexts()).map((text) => Number.parseInt(text, 10))
    return counts.reduce((total, count) => total + count, 0) === counted
  })
  await page.getByText('解除告警', { exact: true }).first().click()
  await page.getByPlaceholder('请输入备注').fill('已处理')
  const relieved = page.waitForResponse(/\/relieve$/)
  await page.getByText('确定', { exact: true }).click()
  await relieved
  await page.getByTestId('com.lumora.tavioapp:id/goBack-pressable').filter({ visible: true }).click()
  await alarms.getByText(String(counted - 1), { exact: true }).waitFor()
  await page.getByRole('link', { name: /运维任务/ }).click()
  await page.getByText('总计发电').waitFor({ state: 'hidden' })
})

journey('a slow answer opens nothing over what the user does by then', async (app) => {
  const { page, simulator } = app

  simulator.world.prompts.satisfaction = true
  await app.login('investor')
  await page.getByText('总计收益').waitFor()
  await page.getByRole('button', { name: /关闭/ }).click()
  simulator.faults.add({ path: '/user_tenant/click', delay: 2000, times: 1 })
  const counted = page.waitForResponse(/\/user_tenant\/click$/)
  await page.getByRole('link', { name: '满意度调查' }).first().dispatchEvent('click')
  await app.open('AlarmPage')
  await counted
  await page.waitForTimeout(500)
  assert.equal(simulator.tracked.at(-1)?.componentId, 'AlarmPagePage_tab_Current')

  const { world } = simulator
  const [station] = world.stationsOf(personIn(world, 'investor'))
  simulator.faults.add({ path: `/stations/${station?.id}/profit`, delay: 2000 })
  await app.open('AssetDetail', { id: station?.id, name: station?.name })
  await page.getByRole('link', { name: '月度账单' }).click()
  await page.goBack()
  await page.waitForTimeout(3000)
  assert.equal(await page.getByText('月度上网').count(), 0)
})

journey('an announcement comes while the home is open, and is put away for good', async (app) => {
  const { page, simulator } = app
  const announcement = page.getByText(/平台将于今晚/).first()

  await app.login('investor')
  await page.getByText('总计收益').waitFor()
  // Whoever has not connected to the broker yet misses what it says.
  for (let tries = 0; tries < 20 && !(await announcement.isVisible()); tries++) {
    await fetch(`${simulator.url}/simulator/prompts`, { method: 'POST', body: '{"announcement":true}' })
    await page.waitForTimeout(500)
  }
  await announcement.waitFor()
  await page.getByRole('button', { name: '关闭公告' }).click()
  await announcement.waitFor({ state: 'hidden' })
  await pullToRefresh(page, '/upgrade_announcement')
  await announcement.waitFor()
  await page.getByRole('button', { name: '不再提示' }).click()
  await announcement.waitFor({ state: 'hidden' })
})

journey('the home of all stations keeps what it shows without a connection', async (app) => {
  await app.login('manager')
  await app.page.getByText('社会贡献').waitFor()
  await survivesOutage(app, 'TabHome')
})
