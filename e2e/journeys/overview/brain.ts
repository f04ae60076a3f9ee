import assert from 'node:assert/strict'
import { survivesOutage } from '../../outage'
import { heard, search } from '../../steps'
import { journey, personIn } from '../../support'

journey('a partner has the O&M dashboard as his home, and takes it back', async (app) => {
  const { page, simulator } = app
  const visible = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true })

  await app.login('partner')
  await app.open('OMDuverAveri')
  const refusal = simulator.faults.add({ path: '/app_home_page', code: 'B0001', errorMsg: '暂时无法设置' })
  await visible('设为主页').click()
  await page.getByRole('alert').getByText('暂时无法设置').waitFor()
  refusal()

  await visible('设为主页').click()
  await page.getByRole('button', { name: '首页', exact: true }).waitFor()
  await visible('切换主页').waitFor()
  await visible('运维超脑').waitFor()
  await page.getByRole('button', { name: '返回' }).filter({ visible: true }).first().waitFor({ state: 'detached' })

  await visible('切换主页').click()
  await visible('切换主页').waitFor({ state: 'hidden' })
  assert.deepEqual([...simulator.world.homePages.values()], ['asset_overview'])
})

journey(
  'whoever maintains stations goes from a count to as many stations, and finds one that runs well by its name',
  async (app) => {
    const { page, simulator } = app
    const { world } = simulator

    const stations = world.stationsOf(personIn(world, 'manager'))
    const offline = new Set(
      world.condition
        .troublesOf(stations)
        .filter(({ trouble }) => trouble === 'offline')
        .map(({ system }) => system.station),
    )
    const well = stations.find((station) => world.condition.runStateOf(stations)(station) === 'normal')
    assert.ok(well)
    const repair = simulator.faults.add({ path: '/station/summary', code: 'B0001', errorMsg: '系统繁忙' })
    await app.login('manager')
    await app.open('OMDuverAveri')
    await page.getByText('发电考核').last().waitFor()
    repair()
    simulator.faults.add({ path: '/station/summary', times: 1, spoil: () => null })
    const retry = page.getByText('加载失败，点击重试')
    await Promise.all([page.waitForResponse(/station\/summary/), retry.click()])
    await retry.click()

    await page.getByText('异常电站').last().click()
    await page
      .getByRole('tab', { name: `${offline.size} 通讯异常` })
      .last()
      .click()
    for (const { name } of offline) await page.getByText(name, { exact: true }).last().waitFor()
    await heard('no others are listed', async () => (await page.getByText(/^异常持续/).count()) === offline.size)

    await page.getByRole('button', { name: '请输入电站名称' }).click()
    await search(page, well.name)
    await page.getByText('今日发电: ').waitFor()
    await page.getByText(well.name, { exact: true }).click()
    await page.getByText('今日发电: ').waitFor({ state: 'hidden' })
  },
)

journey('the O&M dashboard keeps what it shows without a connection', async (app) => {
  await app.login('investor')
  await app.open('OMDuverAveri')
  // The last card to come: it waits for what was done this month.
  await app.page
    .getByText(/^逾期\d/)
    .first()
    .waitFor()
  await survivesOutage(app, 'OMDuverAveri')
})
