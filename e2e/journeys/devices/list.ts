/*
 * Switches inverters off from the control page and follows the result into the list of devices.
 * The first journey goes through a wrong password, a failing command and a successful one, then
 * moves the clock on so that the list can show the new state. The second does it in the other
 * workspace, where a command leads straight to the list. stationIn supplies the station for all
 * three journeys, and wait shifts the clock of the simulated world, on which the reported state
 * depends.
 */
import assert from 'node:assert/strict'
import { MINUTE } from '../../../simulator/world/clock'
import { COMMAND_PASSWORD, WRONG_PASSWORD } from '../../../simulator/world/commands'
import { survivesOutage } from '../../outage'
import { heard } from '../../steps'
import { type App, journey } from '../../support'

/** A station with two PV systems. */
const stationIn = ({ simulator: { world } }: App) => {
  // More than one PV system is needed because the first journey switches between systems. The
  // assertion ends the journey early when the world holds no such station.
  const station = world.stations.find(
    ({ systems }) =>
      world.condition.devicesOf(systems, ['Inverter']).length > 0 &&
      systems.filter(({ type }) => type === 'DistributedPV').length > 1,
  )
  assert.ok(station)
  return station
}

/** Lets so many minutes pass on the platform. */
function wait({ simulator: { world } }: App, minutes: number) {
  // Each call wraps the clock it finds, so waits add up: after two calls with 2 minutes, now() is
  // 4 minutes ahead. The old function has to be bound before it is replaced, or the new one would
  // call itself.
  const now = world.clock.now.bind(world.clock)
  world.clock.now = () => now() + minutes * MINUTE
}

journey('inverters of one system are switched off, and the list of devices tells so a minute later', async (app) => {
  const { page, simulator } = app
  const sent = () => simulator.requests.filter(({ path }) => path.includes('/command/down/'))
  const confirm = async (password: string) => {
    await page.getByRole('button', { name: '关机' }).click()
    await page.getByPlaceholder('请输入密码').fill(password)
    await page.getByRole('button', { name: '确认' }).click()
  }

  await app.login('owner')
  const station = stationIn(app)
  const [first, second] = station.systems
  const params = { stationId: station.id, stationName: station.name }
  // These are the inverters of the second system, in the order the page numbers them: inverters[2]
  // is the one listed as 3#.
  const inverters = simulator.world.condition.devicesOf(second ? [second] : [], ['Inverter'])
  await app.open('InverterControlPage', params)
  await page.getByText(first?.name ?? '').click()
  await page
    .getByRole('dialog', { name: '切换系统' })
    .getByText(second?.name ?? '')
    .click()
  await page.getByText(`SN：${inverters[0]?.code}`).waitFor()

  await page.getByRole('checkbox', { name: /^运行\d/ }).click()
  await page.getByRole('checkbox', { name: '全选' }).click()
  // All are selected by now, so this click takes 1# out again.
  await page.getByRole('checkbox', { name: /^1#/ }).click()
  await confirm('1234')
  await page.getByText(WRONG_PASSWORD).waitFor()

  // With times 1 just the next command fails; the one sent after the page is opened again goes
  // through without a repair.
  simulator.faults.add({ path: '/command/down/', errorMsg: '系统繁忙', times: 1 })
  await confirm(COMMAND_PASSWORD)
  await page.getByText('【关机】指令下发失败').waitFor()

  await app.open('InverterControlPage', params)
  // The selection is not carried over, so the count starts at 0. The chosen system is: the code
  // checked below belongs to the second one.
  await page.getByText('0台设备可执行关机').waitFor()
  await page.getByRole('checkbox', { name: /^3#/ }).click()
  await page.getByText('1台设备可执行关机').waitFor()
  await confirm(COMMAND_PASSWORD)
  // While nothing is tracked yet, String() yields "undefined", which does not match, and the wait
  // goes on.
  await heard('the station is open', () => String(simulator.tracked.at(-1)?.componentId).startsWith('StationDetail'))
  assert.deepEqual(sent().at(-1)?.body, { command: 'off', thingCodes: [inverters[2]?.code] })

  // Without this the list would be asked before the command has taken effect.
  wait(app, 2)
  await app.open('DeviceList', { stationId: station.id })
  await page.getByRole('checkbox', { name: '停机1' }).click()
  await page.getByText(`SN：${inverters[2]?.code}`).last().waitFor()
  // The text stands once for each inverter listed, so a count of 1 means that the stopped one is
  // alone.
  await heard('no other is listed', async () => (await page.getByText('今日发电').count()) === 1)

  // This goes to the world directly and not through the page, which has to learn of it when the
  // tabs are changed.
  simulator.world.commands.send('on', inverters)
  wait(app, 2)
  await page.getByRole('tab', { name: /^采集器/ }).click()
  await page.getByText('日上行电量').first().waitFor()
  await page.getByRole('tab', { name: /^逆变器/ }).click()
  await page.getByText('今日发电').first().waitFor()
  // The filter for stopped inverters was still ticked. It has to vanish with the last stopped one,
  // and the list must show the running ones instead of staying empty.
  await page.getByRole('checkbox', { name: /^停机/ }).waitFor({ state: 'detached' })
})

journey('in "2.0" a command leads to the list of devices, which says what became of it', async (app) => {
  const { page, simulator } = app

  await app.login('manager')
  const { id, name } = stationIn(app)
  await app.open('InverterControlPage', { stationId: id, stationName: name })
  await page.getByRole('tab', { name: '可关机' }).click()
  await page.getByRole('checkbox', { name: /^1#/ }).first().click()
  await page.getByRole('button', { name: '关机' }).click()
  await page.getByPlaceholder('请输入密码').fill(COMMAND_PASSWORD)
  // Whoever looks at a notification meanwhile comes back to the same command.
  await app.open('AboutUs')
  // The dialog is hidden, not lost: after the way back the password is not filled in again, yet
  // the command must succeed.
  await page.getByRole('button', { name: '确认' }).waitFor({ state: 'hidden' })
  await page.goBack()
  await page.getByRole('button', { name: '确认' }).click()
  await page.getByText('【关机】指令下发成功，请您一分钟后刷新页面查看设备状态').waitFor()
  const command = simulator.requests.findLast(({ path }) => path.includes('/command/down/'))
  // The pattern admits exactly one code between the brackets, so a second selected inverter would
  // fail it.
  assert.match(JSON.stringify(command?.body), /"thingCodes":\["\w+"\]/)
  await page.getByRole('tab', { name: /^逆变器\d/, selected: true }).waitFor()
  await heard('the tab is reported', () => simulator.tracked.at(-1)?.componentId === 'DeviceList_tab_Inverter')
})

journey('lists of devices and troubles keep what they show without a connection', async (app) => {
  await app.login('owner')
  const stationId = stationIn(app).id
  for (const route of ['DeviceList', 'InverterControlPage', 'FaultDetail'])
    await survivesOutage(app, route, { stationId })
})
