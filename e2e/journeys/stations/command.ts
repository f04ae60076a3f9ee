/*
 * Switches off a station's inverters as two different accounts, each with a wrong password first
 * and the right one next. The journey is the same for both apart from the tab where it ends, which
 * comes from the table. At the end the simulator's requests and commands are checked, since the
 * screen alone proves no shutdown.
 */
import assert from 'node:assert/strict'
import type { Locator, Page } from 'playwright-core'
import { type Account, journey } from '../../support'

/** Where the user waits for what his command does. */
const roads: { account: Account; end: (page: Page) => Locator }[] = [
  { account: 'owner', end: (page) => page.getByRole('tab', { name: '运行', selected: true }) },
  { account: 'manager', end: (page) => page.getByRole('tab', { name: /^逆变器/, selected: true }) },
]

// Registers one journey for each row; the account in the title keeps them apart.
for (const { account, end } of roads)
  journey(`${account} switches the inverters of a station off, at the second try of the password`, async (app) => {
    const { page, simulator } = app
    const [station] = simulator.world.stations
    const button = (name: string) => page.getByRole('button', { name, exact: true })
    const confirm = async (password: string) => {
      await button('关机').click()
      assert.equal(await button('确认').isEnabled(), false, 'each opening begins without a password')
      await page.getByPlaceholder('请输入密码').fill(password)
      // A double click must send one command. Two calls of confirm make four clicks, yet two
      // requests are expected below.
      await button('确认').dblclick()
    }
    const sent = () => simulator.requests.filter(({ path }) => path.includes('/command/down/'))

    await app.login(account)
    await app.open('StationDetail', { stationId: station?.id })
    await button('远程开关机').click()
    await page.getByRole('checkbox', { name: '全选' }).click()
    // Slash and percent sign have a meaning in URLs, so this wrong password also tests characters
    // that need care.
    await confirm('1/0%')
    await page.getByText('密码校验失败').waitFor()
    // The dialog has to be gone before the next opening, which must begin empty.
    await page.getByText('确认密码').waitFor({ state: 'hidden' })
    // The blanks around the password must not make it wrong.
    await confirm(' 8866 ')
    await page.getByRole('alert').filter({ hasText: '【关机】指令下发成功' }).waitFor()
    await end(page).waitFor()
    assert.equal(sent().length, 2)
    const inverters = simulator.world.condition.devicesOf(station?.systems ?? [], ['Inverter'])
    // Asks for the state 61 seconds ahead of the simulated clock, without moving that clock.
    const inAMinute = simulator.world.clock.now() + 61_000
    assert.ok(inverters.every((inverter) => simulator.world.commands.stopOf(inverter, inAMinute)))
  })
