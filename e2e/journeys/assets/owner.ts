import assert from 'node:assert/strict'
import { spanAgo } from '../../../simulator/world/calendar'
import { survivesOutage } from '../../outage'
import { heard, lastVisit, standStill } from '../../steps'
import { journey } from '../../support'

journey(
  'an owner turns through his stations, and looks at what one has earned back, earns each day and does now',
  async (app) => {
    const { page, simulator } = app
    const { stations, energy, clock } = simulator.world
    const [first, second] = stations
    assert.ok(first && second)
    const asked = ({ id }: typeof first) => simulator.requests.filter(({ path }) => path.includes(`${id}/info`)).length
    const opened = (screen: string) => heard(`${screen} is open`, () => lastVisit(simulator, screen) !== undefined)

    await app.login('owner')
    simulator.faults.add({ path: `${first.id}/info/relation`, status: 500, times: 1 })
    await app.open('AssetsList')
    await page.getByText('加载失败，点击重试').click()
    await page.getByText(first.name).waitFor()

    // A station is loaded when it is first looked at, and then stays.
    assert.equal(asked(second), 0)
    await page.getByRole('button', { name: '第2页' }).click()
    await page.getByText(second.name).waitFor()
    const before = asked(first)
    await page.getByRole('button', { name: '第1页' }).click()
    await page.getByRole('link', { name: '本月投资回报' }).first().click()
    assert.equal(asked(first), before)

    const progress = await page.waitForSelector('text=本月进度')
    await page.waitForFunction((title) => title.getBoundingClientRect().top < 400, progress)

    await page.getByRole('radio', { name: '06/15' }).first().click()
    const yesterday = energy.tag('profitTotalPVTenant', first.systems, spanAgo(clock, 'day', 1))
    await page.getByText(yesterday.toFixed(2), { exact: true }).waitFor()
    await standStill(page.getByText('查看营收分析'))
    await page.getByText('查看营收分析').click()
    await opened('RevenueAnalysis')
    await page.goBack()
    await page.getByRole('link', { name: '月度账单' }).click()
    await opened('MonthBill')
    await page.goBack()

    await page.getByRole('tab', { name: '运行' }).click()
    await page.getByText('当前功率').waitFor()
  },
)

journey('a lost connection takes nothing from the stations of an owner', async (app) => {
  const [station] = app.simulator.world.stations

  await app.login('manager')
  await survivesOutage(app, 'AssetsList')
  for (const targetPage of ['stationInfo', 'monitor'])
    await survivesOutage(app, 'AssetDetail', { id: station?.id, name: station?.name, targetPage })
})
