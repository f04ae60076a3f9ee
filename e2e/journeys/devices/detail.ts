/*
 * Looks at single devices through their detail page. The first journey pages through the power
 * curve of a faulty inverter while the curve request fails, then opens a running inverter on the
 * same page and switches it off. The others hold the page of an inverter and of an environmental
 * tester through an outage. Devices are picked from the simulated world by their present state,
 * and the same world is changed by the commands and by the clock, so a device must be picked
 * before the journey alters it.
 */
import assert from 'node:assert/strict'
import { MINUTE } from '../../../simulator/world/clock'
import { deviceStatus } from '../../../simulator/world/condition'
import type { Device } from '../../../simulator/world/devices'
import { survivesOutage } from '../../outage'
import { heard, pullToRefresh } from '../../steps'
import { type Account, type App, journey, personIn } from '../../support'

/** The devices that an account sees, and how they are. */
function devicesOf({ simulator: { world } }: App, account: Account) {
  const systems = world.stationsOf(personIn(world, account)).flatMap((station) => station.systems)
  const statusOf = world.condition.deviceStatus()
  const [tester] = world.condition.devicesOf(systems, ['EnvironmentalTester'])
  const inverters = world.condition.devicesOf(systems, ['Inverter'])
  // Gives undefined when no inverter is in that state; the caller then opens the page without a
  // code.
  const inState = (status: number) => inverters.find((device) => statusOf(device).statisticStatus === status)
  return { tester, inState }
}

/**
 * The type is fixed, so the tester in the last journeys needs its parameters written out. A
 * missing device does not throw here but leaves code and deviceId undefined.
 */
const paramsOf = (device?: Device) => ({ code: device?.code, deviceType: 'inverter', deviceId: device?.id })

journey('a keeper looks into an inverter in trouble, and switches another one off', async (app) => {
  const { page, simulator } = app
  const { inState } = devicesOf(app, 'owner')
  const broken = inState(deviceStatus.fault)
  const running = inState(deviceStatus.running)
  // Holds the date of each curve request in the order sent, repeats included.
  const curves = () =>
    simulator.requests.filter(({ path }) => path.includes('/power/curve/')).map(({ query }) => query.date)
  const notice = (text: string) => page.getByRole('alert').filter({ hasText: text })

  await app.login('owner')
  await app.open('DeviceDetail', paramsOf(broken))
  await page.getByText('实时告警').waitFor()
  // The faulty inverter opens on the 14th, the running one further down on the 16th, so the first
  // day shown depends on the device.
  await page.getByText('6月14日').waitFor()
  const repair = simulator.faults.add({ path: '/power/curve/', status: 500 })
  await page.getByRole('button', { name: '前一天' }).click()
  await page.getByText('6月13日').waitFor()
  await heard('the day before is asked for', () => curves().at(-1) === '2026-06-13')
  // The retry asks for the same date again, so only the growing number of requests can tell that
  // it was sent.
  const asked = curves().length
  await page.getByRole('button', { name: '加载失败，点击重试' }).click()
  await heard('it is asked for again', () => curves().length > asked)
  // The fault is lifted after the second failure, so the retry button has to come back once before
  // it finally helps.
  repair()
  await page.getByRole('button', { name: '加载失败，点击重试' }).click()
  await page.getByRole('button', { name: '加载失败，点击重试' }).waitFor({ state: 'hidden' })
  // The Set folds repeats and keeps the order: 14, 13, 13, 13 becomes 14, 13. A request for
  // another day would fail here.
  assert.deepEqual([...new Set(curves())], ['2026-06-14', '2026-06-13'])

  await app.open('DeviceDetail', paramsOf(running))
  await page.getByText('6月16日').waitFor()
  // Nothing is left of the other inverter.
  await page.getByText('实时告警').waitFor({ state: 'detached' })

  const command = async (password: string) => {
    await page.getByRole('button', { name: '远程开关机' }).click()
    await page.getByPlaceholder('请输入密码').fill(password)
    await page.getByRole('button', { name: '确认' }).click()
  }
  // The first attempt is refused, and the second has to start from the button again.
  await command('1234')
  await notice('密码校验失败').waitFor()
  await command('8866')
  await notice('【关机】指令下发成功').waitFor()
  const { clock } = simulator.world
  // The old function is taken and bound first; a replacement that called clock.now itself would
  // never return.
  const before = clock.now.bind(clock)
  clock.now = () => before() + 2 * MINUTE
  // What the inverter can be told comes after how it is.
  const button = page.waitForResponse(/\/button$/)
  // The wait for /button began before the pull. Begun after it, it could miss an answer that had
  // already come.
  await pullToRefresh(page, '/detail')
  await button
  await page.getByText('停机持续').waitFor()
  // The same button now has to offer switching on, as the inverter stands still.
  await page.getByRole('button', { name: '远程开关机' }).click()
  await page.getByText('【开机】').waitFor()
})

/** In "2.0" an inverter also tells of the latest work on it. */
const lastCards = [
  ['owner', '日发电量'],
  ['partner', '运维日志'],
] as const

for (const [account, lastCard] of lastCards)
  journey(`the devices of the ${account} keep what they show without a connection`, async (app) => {
    await app.login(account)
    const { tester, inState } = devicesOf(app, account)
    await survivesOutage(app, 'DeviceDetail', paramsOf(inState(deviceStatus.running)))
    await app.page.getByText(lastCard).waitFor()
    await survivesOutage(app, 'DeviceDetail', { code: tester?.code, deviceType: 'environmental' })
  })
