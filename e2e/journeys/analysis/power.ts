import assert from 'node:assert/strict'
import { heard } from '../../steps'
import { journey } from '../../support'

/** Two gates, whose power factor the inverters improve. */
const STATION = '10002'
/** Its modules have been cleaned. */
const OLDER_STATION = '10005'

journey('the power factor of a gate is looked at from the station, gate by gate, by month and by day', async (app) => {
  const { page, simulator } = app
  const visible = (text: string | RegExp) => page.getByText(text).filter({ visible: true })
  const retry = visible('加载失败，点击重试')
  const month = (name: string) => page.getByRole('button', { name, exact: true })

  await app.login('owner')
  await app.open('StationDetail', { stationId: STATION, activeTab: 'run' })
  await page.getByRole('link', { name: '关口2' }).click()
  await visible('2#关口').waitFor()
  await visible('2026/06').waitFor()
  await visible('（06/01-06/15）').last().waitFor()

  // An answer about the first gate comes late; by then the user looks at the second again.
  simulator.faults.add({ path: `/node/${STATION}91/month/detail`, delay: 1500, times: 1 })
  for (const gate of ['1#关口', '2#关口']) {
    await page.getByRole('button', { name: '切换节点' }).click()
    await visible(gate).last().click()
  }
  const factor = visible(/^cosφ=\d/).last()
  const ofSecond = await factor.innerText()
  await page.waitForTimeout(1700)
  assert.equal(await factor.innerText(), ofSecond)

  await page.getByRole('button', { name: '选择月份' }).click()
  await month('2025年5月').click()
  await month('2026年5月').click()
  await page.getByText('时间范围选择最多为 12 个月').waitFor()
  const confirm = page.getByRole('button', { name: '确认' })
  assert.ok(await confirm.isDisabled())
  await month('2026年5月').click()
  await month('2026年5月').click()
  simulator.faults.add({ path: '/history/month/page', status: 500, times: 1 })
  await confirm.click()
  await retry.click()
  await visible('2026/05/31').waitFor()
  await visible('2#关口').waitFor()
})

journey('"2.0" shows what dust costs a station, and its days across the whole screen', async (app) => {
  const { page, simulator } = app
  const asked = () =>
    JSON.stringify(simulator.requests.findLast(({ path }) => path.endsWith('/curve/daily'))?.body) ?? ''
  const retry = page.getByText('加载失败，点击重试').filter({ visible: true })

  await app.login('investor')
  simulator.faults.add({ path: '/clean_analysis/', status: 500, times: 2 })
  await app.open('DustAnalysis', { id: OLDER_STATION })
  await retry.click()
  // One tap asks again for all that is missing.
  await page.getByText(/^清洗(建议|报告)$/).waitFor()
  await page.getByText('挽回损失约').first().waitFor()

  await app.open('StationDetail', { stationId: OLDER_STATION })
  await page.getByRole('link', { name: '全屏' }).click()
  await heard('a month is asked for', () => asked().includes('"beginDateTime":"2026-05-16"'))
  await page.getByRole('button', { name: '近一个月' }).click()
  await page.getByRole('option', { name: '近一年' }).click()
  await heard('a year is asked for', () => asked().includes('"beginDateTime":"2025-06-16"'))
  simulator.faults.add({ path: '/curve/daily', status: 500, times: 1 })
  await page.getByRole('radio', { name: '自发自用率' }).click()
  await retry.click()
  await retry.waitFor({ state: 'hidden' })
  assert.match(asked(), /"beginDateTime":"2025-06-16","endDateTime":"2026-06-15","queryTypes":\["selfUse"\]/)
  await page.getByRole('button', { name: '返回' }).last().click()
  await page.getByText('7日收益/发电').waitFor()
})
