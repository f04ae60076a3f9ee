/*
 * Follows users to stations and devices: through the list of new stations, the map, the topology,
 * navigation and the switching of strings. What should appear is mostly read from the simulator's
 * world by account and then looked for on screen. Faults are lifted by the function that planted
 * them, so an error and its recovery are seen in one journey.
 */
import assert from 'node:assert/strict'
import { devicesOf, measuringDevicesOf } from '../../../simulator/world/devices'
import { survivesOutage } from '../../outage'
import { heard, tapNode, webPageIn } from '../../steps'
import { type Account, type App, journey, personIn } from '../../support'

/**
 * Takes the stations from the world itself, so the expected values do not depend on what the app
 * shows.
 */
function stationsOf({ simulator: { world } }: App, who: Account) {
  return world.stationsOf(personIn(world, who))
}

journey('a partner follows the count of new stations to them, chooses among them and opens one', async (app) => {
  const { page, simulator } = app
  // The line with the connection date stands for a card, so its count is the number of stations
  // shown.
  const cards = page.getByText(/^并网时间：/)

  const repair = simulator.faults.add({ path: '/nearly_grid/summary', code: 'B0001', errorMsg: '系统繁忙' })
  await app.login('partner')
  const entry = page.getByRole('link', { name: /新并网/ })
  const count = Number(await entry.getByText(/^\d+$/).innerText())
  await entry.click()
  // The list must be complete although its summary still fails.
  await heard('as many stations as the count says', async () => (await cards.count()) === count)
  repair()
  await page.getByText('加载失败，点击重试').click()
  await page.getByText(String(count), { exact: true }).last().waitFor()

  await page.getByRole('button', { name: '全部' }).click()
  await page.getByRole('option', { name: '调试中' }).click()
  await heard('only stations on trial are left', () => simulator.requests.some(({ query }) => query.isAdjustingFlag))
  const onTrial = page.getByText(/^平台调试中/)
  // Without this wait the comparison below could pass early with zero on both sides.
  await onTrial.first().waitFor()
  await heard('no others are shown', async () => (await onTrial.count()) === (await cards.count()))

  // Opens the other choice and closes it again by a click elsewhere, so that no option covers the
  // cards.
  await page.getByRole('button', { name: '近三个月' }).click()
  await page.getByRole('heading', { name: '新并网' }).click()
  await page.getByRole('option').first().waitFor({ state: 'hidden' })
  await cards.first().click()
  await cards.first().waitFor({ state: 'hidden' })
})

journey('the list of new stations keeps what it shows without a connection', async (app) => {
  await app.login('manager')
  await survivesOutage(app, 'nearlyGrid')
})

journey('the map tells of all stations, and of those that are looked at', async (app) => {
  const { page, simulator } = app
  // The map is a web page inside the app. Groups and markers are looked for in it, totals and
  // links in the page around it.
  const map = webPageIn(page)

  const { length } = stationsOf(app, 'manager')
  const repair = simulator.faults.add({ path: '/stations/map', code: 'B0001', errorMsg: '系统繁忙' })
  await app.login('manager')
  await app.open('StationMapPage')
  await page.getByText('加载失败，点击重试').waitFor()
  repair()
  await page.getByText('加载失败，点击重试').click()
  // Goes up two levels from the label to the block that also holds the figure.
  const totals = page.getByText('电站总数').locator('../..')
  // Reads the first run of digits in the block. Without digits the result is NaN, which equals no
  // count, so the wait goes on.
  const tells = (count: number) =>
    heard(`it tells of ${count}`, async () => Number((await totals.innerText()).match(/\d+/)?.[0]) === count)
  await tells(length)

  const group = map.getByRole('button', { name: /^\d+$/ }).first()
  // Read before the click, because the group's button may be gone afterwards.
  const size = Number(await group.innerText())
  await group.click()
  await map.getByRole('button', { name: '全部电站' }).waitFor()
  await tells(size)
  await map.getByRole('button', { name: '全部电站' }).click()
  await tells(length)
  // The locator finds the first group anew in each turn, so the map is opened further until no
  // button with a bare number is left and single stations remain.
  while (await group.isVisible()) await group.click()
  const name = await map.getByRole('button').first().innerText()
  await map.getByRole('button', { name }).click()
  await page.getByRole('link', { name }).click()
  await page.getByRole('heading', { name }).waitFor()
  await page.goBack()
  await page.getByRole('button', { name: '返回' }).click()
  await page.getByText('资产地图').waitFor({ state: 'hidden' })
})

// as const keeps the two names as literal types, which stationsOf and login accept as accounts.
for (const who of ['owner', 'partner'] as const)
  journey(`from the page of a station, the ${who} follows its devices to one of them`, async (app) => {
    const { page } = app

    const [station] = stationsOf(app, who)
    const [system] = station?.systems ?? []
    // All that hangs below the meter, in the order of the tree.
    const [, ...devices] = system ? measuringDevicesOf(system) : []
    // The position counts from 0 without the meter. A tester in third place below it has place 2
    // and is tapped as node 0-2. If there is none, the index is -1 and the assertion below stops
    // the journey.
    const place = devices.findIndex(({ type }) => type === 'EnvironmentalTester')
    const tester = devices[place]
    assert.ok(station && system && tester)
    await app.login(who)
    await app.open('StationDetail', { stationId: station.id, activeTab: 'run', systemId: system.id })
    await page.getByText(/查看拓扑图$/).click()
    await tapNode(page, `0-${place}`)
    await page.getByText(tester.name, { exact: true }).waitFor()
  })

// A fixed position and its permission let the way be asked for without a prompt.
journey(
  'whoever has no map app is told so when he asks for the way to a station',
  { context: { permissions: ['geolocation'], geolocation: { latitude: 31.2, longitude: 121.5 } } },
  async (app) => {
    const { page } = app

    await app.login('partner')
    const [station] = stationsOf(app, 'partner')
    await app.open('SingleStationInfo', { id: station?.id, detailTitle: '电站信息', showTab: true })
    await page.getByRole('button', { name: `导航至${station?.address}` }).click()
    await page.getByText('高德地图').click()
    await page.getByRole('alert').getByText('请先下载高德地图').waitFor()
    // A single page in the context shows that no other one was opened in place of the app.
    assert.equal(page.context().pages().length, 1)
  },
)

journey('a string that could not be switched says so and stays as it is', async (app) => {
  const { page, simulator } = app
  const string = page.getByRole('switch', { name: '组串5' })

  const [system] = stationsOf(app, 'owner')[0]?.systems ?? []
  const [inverter] = system ? devicesOf(system) : []
  assert.ok(inverter)
  await app.login('owner')
  await app.open('series', { thingId: inverter.id, deviceName: inverter.name, deviceCode: inverter.code })
  await page.getByRole('tab', { name: '组串维护' }).click()
  // Stays until repair(), so the first click is refused and the switch must still be on.
  const repair = simulator.faults.add({ path: '/series/edit', code: 'B0001', errorMsg: '逆变器未响应' })
  await string.click()
  await page.getByRole('alert').getByText('逆变器未响应').waitFor()
  // Combines both conditions on one element: string 5, and checked.
  await string.and(page.getByRole('switch', { checked: true })).waitFor()
  repair()

  await string.click()
  // The switch on screen is not enough; string 5 of this inverter has to be off in the world too.
  await heard('the string is off', () =>
    simulator.world.strings.of(inverter).some(({ strings }) => strings.some((one) => one.number === 5 && !one.isOn)),
  )
  await page.getByRole('tab', { name: '组串详情' }).click()
  // Goes from the label to its parent, so that the dashes belong to string 5 and not to another
  // one.
  await page.getByText('组串5', { exact: true }).locator('..').getByText('--').waitFor()
})
