/*
 * Follows the monitor of a PV system on the page of its station. The first journey takes a system
 * with an open fault from the simulated world, compares the page with it, moves through the days
 * and the charts, then ends the incidents in the world and expects a refresh to show none. The
 * other two check that the monitor outlasts an outage and that the station page of the other
 * workspace leads on to its devices.
 */
import assert from 'node:assert/strict'
import { survivesOutage } from '../../outage'
import { pullToRefresh } from '../../steps'
import { journey } from '../../support'

journey(
  'who watches a PV system sees its fault, turns back the days and finds it well after a refresh',
  async (app) => {
    const { page, simulator } = app
    const { condition, incidents, stations } = simulator.world
    // The fault must name devices, because their number is looked for on the page below.
    const fault = condition
      .troublesOf(stations)
      .find(({ trouble, system, devices }) => trouble === 'fault' && system.type === 'DistributedPV' && devices.length)
    assert.ok(fault)
    const { system } = fault
    const devices = page.getByRole('link', { name: '设备状态' })
    const retry = page.getByText('加载失败，点击重试')

    await app.login('owner')
    await app.open('StationDetail', { stationId: system.station.id, activeTab: 'run', systemId: system.id })
    await devices.getByText('告警 1').waitFor()
    // Number and label may be apart in the text, hence the optional white space: two faulty
    // devices match both "2故障" and "2 故障".
    await devices.filter({ hasText: new RegExp(`${fault.devices.length}\\s*故障`) }).waitFor()

    // Only the first request for the day before fails, so a single retry is enough.
    simulator.faults.add({ path: '/power_day', status: 500, times: 1 })
    await page.getByRole('button', { name: '前一天' }).click()
    await page.getByText('2026-06-15', { exact: true }).waitFor()
    await retry.click()
    await retry.waitFor({ state: 'hidden' })
    await page.getByRole('button', { name: '后一天' }).click()
    await page.getByText('2026-06-16', { exact: true }).waitFor()

    const months = page.getByTestId('chart').last()
    await months.click({ position: { x: 150, y: 120 } })
    // The figures have to be there still after half a second. A waitFor would also accept a
    // tooltip that opens and closes at once.
    await page.waitForTimeout(500)
    assert.ok(await months.getByText('实际发电量:').isVisible(), 'the first tap tells the figures')
    await page.getByRole('tab', { name: '月理论发电量' }).click()
    await page.getByRole('tab', { name: '日发电量', exact: true }).click()
    await page.getByText('月理论发电量').waitFor({ state: 'hidden' })

    // filter makes a new array, so ending incidents inside the loop cannot make it skip one.
    // Systems are compared by identity, as both sides come from the same world.
    for (const { id } of incidents.open().filter((one) => one.system === system)) incidents.end(id)
    await page.getByText(system.station.name).first().scrollIntoViewIfNeeded()
    await pullToRefresh(page, `${system.id}/devices/running_data`)
    await devices.getByText('告警 0').waitFor()
    // The word boundary keeps "10 故障" from passing for 0.
    await devices.filter({ hasText: /\b0\s*故障/ }).waitFor()
  },
)

journey('the monitor of a system keeps what it shows without a connection', async (app) => {
  const { page, simulator } = app
  const [station] = simulator.world.stations
  const params = { stationId: station?.id, activeTab: 'run', systemId: station?.systems[0]?.id }

  await app.login('owner')
  await app.open('StationDetail', params)
  // The last card to come: it waits for the status of the station.
  await page.getByText(/^关口1/).waitFor()
  // The outage starts after the last card has come, so all that the page has to keep is there.
  await survivesOutage(app, 'StationDetail', params)
})

journey(
  'in "2.0" a station tells of its devices, its gates and its latest tasks, and leads on to them',
  async (app) => {
    const { page } = app

    await app.login('partner')
    await app.open('StationDetail', { stationId: app.simulator.world.stations[2]?.id, activeTab: 'run' })
    for (const title of ['关口功率因数监测', '月发电量趋势图', '运维任务'])
      await page.getByText(title).filter({ visible: true }).first().waitFor()
    // The link has to open the list of devices with the matching tab already chosen.
    await page.getByRole('link', { name: /^环境监测仪/ }).click()
    await page.getByRole('tab', { name: /环/, selected: true }).waitFor()
  },
)
