/*
 * Deals with storage devices: the way from a station in trouble through cabinet and battery down
 * to a single cell, and the charts of the cabinet. troubledCabinet finds the device for both
 * journeys by looking for a battery with incidents and taking its parent. The second journey reads
 * the bodies of the logged requests to check which span of time each chart asked for, also after a
 * failed answer and after a visit to another screen.
 */
import assert from 'node:assert/strict'
import { heard, tapBeside } from '../../steps'
import { type App, journey } from '../../support'

/** A cabinet whose battery is in trouble. */
function troubledCabinet({ simulator: { world } }: App) {
  const statusOf = world.condition.deviceStatus()
  const systems = world.stations.flatMap((station) => station.systems)
  const batteries = world.condition.devicesOf(systems, ['Store_BMS'])
  // Any open incident counts here, whatever its kind.
  const battery = batteries.find((device) => statusOf(device).incidents.length > 0)
  // A battery names its cabinet by id. When none is in trouble the id compared is undefined, no
  // device matches, and the error below is thrown.
  const [cabinet] = world.condition.devicesOf(systems).filter(({ id }) => id === battery?.parent)
  if (!cabinet) throw new Error('No battery is in trouble')
  return cabinet
}

journey('from a station in trouble the way leads to the weak cell of a battery, and back', async (app) => {
  const { page } = app
  // Screens left beneath may keep their own back button, so the last one in the page is taken.
  const back = () => page.getByRole('button', { name: '返回' }).last().click()

  await app.login('owner')
  const { system, name } = troubledCabinet(app)
  await app.open('FaultDetail', { stationId: system.station.id })
  await page.getByText(name, { exact: true }).click()
  await page.getByRole('link', { name: '全部1条告警' }).waitFor()

  await page.getByRole('link', { name: '电池系统' }).click()
  await page.getByText('需关注', { exact: true }).first().waitFor()
  await page.getByRole('button', { name: '3#电池包' }).first().click()
  await page.getByRole('button', { name: '7#', exact: true }).click()
  // Pins the cell to a voltage from 3000.00 to 3099.99 mV.
  await page.getByText(/^电压：30\d\d\.\d\dmV$/).waitFor()
  await tapBeside(page)
  await page.getByText('确定', { exact: true }).click()
  await back()

  await page.getByRole('link', { name: 'PCS' }).click()
  await page.getByText('内部温度(℃)').waitFor()
  await back()
  await page.getByText('运行策略：').waitFor()
})

journey(
  'the charts of a storage device tell of the chosen time alone, also when an answer fails or comes late',
  async (app) => {
    const { page, simulator } = app
    // Gives the values of each body in the order of its keys, so the expected arrays below also
    // depend on the order in which the app writes them. The extra array keeps flatMap from merging
    // the values of several requests.
    const sent = (name: string) =>
      simulator.requests.flatMap(({ path, body }) => (path.endsWith(`/${name}`) ? [Object.values(body as object)] : []))
    const retry = page.getByRole('button', { name: '加载失败，点击重试' })

    await app.login('owner')
    // The fault outlasts the change of day, so the retry further down has to fetch the chosen day
    // and not the one the page opened with.
    const repair = simulator.faults.add({ path: '/curve', status: 500 })
    await app.open('EnergyStoreDeviceDetail', { id: troubledCabinet(app).id, type: 'EleStoringEquipment' })
    await retry.waitFor()
    await page.getByRole('button', { name: '上一日' }).click()
    await page.getByText('2026-06-15').waitFor()
    await heard('the day before is asked for', () => sent('curve').at(-1)?.[0] === '2026/06/15')
    repair()
    await retry.click()
    await retry.waitFor({ state: 'hidden' })
    // Start and end are the same day, since the curve covers a single one.
    assert.deepEqual(sent('curve').at(-1), ['2026/06/15', '2026/06/15'])

    await page.getByRole('radio', { name: '月' }).click()
    // Choosing the same span again must not send anything: with the request made on opening there
    // are three in all, not four.
    await page.getByRole('radio', { name: '月' }).click()
    await page.getByRole('radio', { name: '年' }).click()
    await heard('the years are asked', () => sent('electricity_data').length === 3)
    // Both ends are included: 9 to 16 June makes 8 days, November to June 8 months, 2022 to 2026 5
    // years.
    assert.deepEqual(sent('electricity_data'), [
      ['2026/06/09', '2026/06/16', 'day'],
      ['2025/11', '2026/06', 'month'],
      ['2022', '2026', 'year'],
    ])
    await page.getByRole('link', { name: 'PCS' }).click()
    await page.getByText('内部温度(℃)').waitFor()
    await page.getByRole('button', { name: '返回' }).last().click()
    // The locator matches only while the year is still chosen, so this also proves that the visit
    // to the PCS did not reset the charts.
    await page.getByRole('radio', { name: '年', checked: true }).click()
  },
)
