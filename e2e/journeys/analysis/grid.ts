import assert from 'node:assert/strict'
import { loadPrice } from '../../../simulator/world/peaks'
import { survivesOutage } from '../../outage'
import { search } from '../../steps'
import { journey, personIn } from '../../support'

journey(
  'an owner goes from the count of low power factors to the gates behind it, also in an earlier month',
  async (app) => {
    const { page, simulator } = app
    const rows = page.getByRole('link').filter({ hasText: /关口点|暂无法获取/, visible: true })
    const tile = (name: string) => page.getByRole('checkbox', { name })
    const risks = page.getByText('存在力调电费罚款风险')
    const retry = page.getByText('加载失败，点击重试')

    await app.login('owner')
    const entry = page.getByRole('link', { name: /功率因数/ })
    await entry.filter({ hasText: /\d/ }).waitFor()
    const [count] = (await entry.innerText()).match(/\d+/) ?? []
    await entry.click()
    await page.getByText('06/01-06/30').waitFor()
    await tile('功率因数需关注')
      .filter({ hasText: `${count} 场站` })
      .waitFor()

    await tile('功率因数需关注').click()
    await page.getByRole('radio', { name: '未启用智能算法' }).click()
    await risks.first().waitFor()

    // Which stations need attention in another month is not known before that month has answered.
    const outage = simulator.faults.add({ path: '/group_overview', code: 'B0001', errorMsg: '系统繁忙' })
    await page.getByRole('button', { name: '月份 2026-06' }).click()
    await page.getByText('04月').click()
    await page.locator('[aria-valuetext="04月"]').waitFor()
    await page.getByText('确定').click()
    await retry.last().waitFor()
    // None of another month.
    await rows.first().waitFor({ state: 'detached' })
    outage()
    await retry.last().click()
    await risks.first().waitFor()
    const asked = simulator.requests.filter(({ path }) => path.endsWith('/pf/v1/month/page')).at(-1)
    assert.match(JSON.stringify(asked), /"monthTime":"2026-04"/)

    await rows.first().click()
    await page.getByRole('tab', { name: '运行', selected: true }).waitFor()
    await survivesOutage(app, 'PowerFactor', undefined, 350)
  },
)

journey('a partner finds a station and reads by how much the sun lowered its demand', async (app) => {
  const { page, simulator } = app
  const visible = (text: string | RegExp) => page.getByText(text).filter({ visible: true })
  const asked = () =>
    JSON.stringify(simulator.requests.filter(({ path }) => path.endsWith('/demand_e_costs/page')).at(-1))
  const partner = personIn(simulator.world, 'partner')
  const station = simulator.world
    .stationsOf(partner)
    .find((one) => loadPrice(one) === undefined && one.systems.some(({ since }) => since < Date.parse('2025-01-01')))

  await app.login('partner')
  await page.getByRole('button', { name: '应用', exact: true }).click()
  await page.getByText('需量查询').click()
  await visible(/^\d+\.\d\d%$/)
    .first()
    .waitFor()
  assert.match(asked(), /"month":"2026-05"/)
  await page.getByRole('button', { name: '月份 2026/05' }).click()
  await page.getByText('03月').click()
  await page.locator('[aria-valuetext="03月"]').waitFor()
  await page.getByText('确定').click()
  await page.getByRole('button', { name: '月份 2026/03' }).waitFor()

  await page.getByRole('button', { name: '请输入电站名称' }).click()
  await search(page, station?.name)
  await page.keyboard.press('Enter')
  await page.getByRole('link').filter({ hasText: station?.name, visible: true }).last().click()
  assert.match(asked(), /"month":"2026-03"/)
  await page.getByText('2026年05月').waitFor()
  await visible(/^--$/).first().click()
  const hint = page.getByText('未提供需量单价，请联系技术支持')
  await hint.waitFor()
  await hint.waitFor({ state: 'detached' })
  await survivesOutage(app, 'DemandQuery')
})
