import assert from 'node:assert/strict'
import { survivesOutage } from '../../outage'
import { heard } from '../../steps'
import { journey } from '../../support'

/** A station with sun and storage. */
const STATION = '10005'

journey('an owner follows the revenue of a storage from its station, by day and by month', async (app) => {
  const { page, simulator } = app
  const visible = (text: string | RegExp) => page.getByText(text).filter({ visible: true })
  const curves = () => simulator.requests.filter(({ path }) => path.endsWith('/curves'))

  await app.login('owner')
  await app.open('StationDetail', { stationId: STATION })
  await page.getByRole('tab', { name: '景澄储能' }).click()
  await page.getByText('收益分析').click()
  await visible('2026/06/09 ~ 2026/06/15').waitFor()
  await visible(/^2026\/06\/15$/).click()
  await visible('高峰').waitFor()
  await visible('切换充电成本').click()
  await visible('切换放电收益').waitFor()

  await page.getByRole('button', { name: '电价说明' }).click()
  await page.getByText('外购电价').waitFor()
  await page.getByText('确定', { exact: true }).click()

  // The answer about an earlier week comes late; by then the user looks at months.
  const repair = simulator.faults.add({ path: '/curves', delay: 1500, times: 2 })
  await page.getByRole('button', { name: '上一日' }).click()
  await visible('2026/06/08 ~ 2026/06/14').waitFor()
  await page.getByRole('radio', { name: '月' }).click()
  await visible('2026/06').last().waitFor()
  await page.waitForTimeout(1700)
  repair()
  assert.equal(await visible('2026/06/14').count(), 0)
  assert.match(JSON.stringify(curves().at(-1)), /"dimension":"month".*"startTime":"2026-01-14 00:00:00"/)

  // What was there for other dates does not stand in for what could not be loaded.
  simulator.faults.add({ path: '/curves', status: 500, times: 2 })
  await page.getByRole('tab', { name: '电量分析' }).click()
  const retry = page.getByText('加载失败，点击重试')
  await retry.nth(1).click()
  await retry.first().waitFor({ state: 'hidden' })
  await visible('放电电量').first().waitFor()
  await heard(
    'the tab was reported',
    () => simulator.tracked.at(-1)?.componentId === 'RevenueAnalysis_tab_ElectricAnalysis',
  )
})

journey('in "2.0" a station shows this year month by month, also through a loss of the connection', async (app) => {
  const { page } = app

  await app.login('investor')
  await app.open('StationDetail', { stationId: STATION })
  await page.getByText('营收分析').click()
  await page.getByText(/^峰自用收益/).waitFor()
  await page.getByRole('button', { name: '05月' }).click()
  await page.getByRole('button', { name: '电价模板' }).click()
  await page.getByText(/^上网电价/).waitFor()
  await page.getByText('确定', { exact: true }).click()
  await page.getByRole('tab', { name: '电量分析' }).click()
  await page.getByRole('button', { name: '月等效发电' }).click()
  await page.getByText(/等效发电小时数能较好反应/).waitFor()
  await page.getByText('知道了', { exact: true }).click()
  // Below lies the chart.
  await survivesOutage(app, 'RevenueAnalysis', { id: STATION }, 200)
})
