import assert from 'node:assert/strict'
import { survivesOutage } from '../../outage'
import { chartIn, heard } from '../../steps'
import { journey, personIn } from '../../support'

journey('in workspace 2.0 a partner narrows the ledger down to a station and looks up its devices', async (app) => {
  const { page, simulator } = app
  const rows = page.getByText('竣工装机容量：')
  const figures = page.getByText(/^：\d+个$/)
  const dialog = page.getByRole('dialog')

  await app.login('partner')
  await page.getByRole('button', { name: '应用', exact: true }).click()
  await page.getByText('资产台账').click()
  await rows.first().waitFor()

  await page.getByRole('button', { name: '全部' }).click()
  await page.getByRole('button', { name: '建设中' }).click()
  await page.getByText('运行中').first().waitFor({ state: 'hidden' })
  await page.getByText('建设中').last().waitFor()
  await page.getByRole('button', { name: '建设中' }).click()
  await page.getByRole('button', { name: '运行中' }).click()

  await page.getByRole('button', { name: '筛选' }).click()
  await dialog.getByText('江苏省', { exact: true }).click()
  await dialog.getByText('无锡市', { exact: true }).click()
  await dialog.getByText('确定').click()
  await page.getByRole('button', { name: '筛选' }).getByText('无锡市').waitFor()
  await page
    .getByText(/浙江省|山东省|广东省/)
    .first()
    .waitFor({ state: 'hidden' })
  await heard(
    'only stations in Wuxi are left',
    async () => (await page.getByText(/^江苏省无锡市/).count()) === (await rows.count()),
  )

  const repair = simulator.faults.add({ path: '/details', code: 'B0001', errorMsg: '系统繁忙' })
  await rows.first().click()
  await page.getByText('数据上次更新时间为：').waitFor()
  await page.getByText('加载失败，点击重试').waitFor()
  repair()
  await page.getByText('加载失败，点击重试').click()
  await page.getByText('项目编号').waitFor()

  await page.getByRole('tab', { name: '设备信息' }).click()
  const ring = chartIn(page).locator('canvas')
  // The ring opens like a fan, and takes no taps where it has not come yet.
  for (let tries = 0; tries < 10 && !(await dialog.isVisible()); tries++) {
    // The list may open meanwhile, over the ring.
    await ring.click({ position: { x: 204, y: 80 }, timeout: 1000 }).catch(() => {})
    await page.waitForTimeout(200)
  }
  await dialog
    .getByText(/^.+逆变器$/)
    .first()
    .waitFor()
  await dialog.getByText('我知道了').click()
  await dialog.waitFor({ state: 'hidden' })

  await page.getByRole('button', { name: /采集终端/ }).click()
  const count = Number(/\d+/.exec(await figures.nth(-3).innerText())?.[0])
  await dialog.getByText('采集终端').waitFor()
  await heard('the collectors are listed', async () => (await dialog.getByText(/^\d+#/).count()) === count)
  await dialog.getByText('我知道了').click()
})

journey(
  'an owner goes from a station to its ledger, where each figure leads to the devices that it counts',
  async (app) => {
    const { page, simulator } = app
    const dialog = page.getByRole('dialog')
    const kinds = page.getByRole('button', { name: /：\s*\d+$/ })

    await app.login('owner')
    const account = personIn(simulator.world, 'owner')
    const station = simulator.world
      .stationsOf(account)
      .find(({ systems }) => systems.some(({ type, capacity }) => type === 'Ess_Station' && capacity < 2000))
    await app.open('StationDetail', { stationId: station?.id })
    await page.getByText('查看台账信息').click()
    await page.getByText('场站要素').waitFor()

    await page.getByRole('tab', { name: '关联方信息' }).click()
    await page.getByText('负责人2').waitFor()
    await page.getByRole('tab', { name: '系统信息' }).click()
    await page.getByRole('radio', { name: '储能系统' }).click()
    await page.getByText('额定充放电倍率').waitFor()

    await page.getByRole('tab', { name: '设备信息' }).click()
    await kinds.first().waitFor()
    for (const kind of await kinds.all()) {
      const count = Number(/\d+$/.exec(await kind.innerText())?.[0])
      if (count > 10) continue
      await kind.click()
      await heard(`${count} devices are listed`, async () => (await dialog.getByText(/^\d+#/).count()) === count)
      await dialog.getByText('我知道了').click()
      await dialog.waitFor({ state: 'hidden' })
    }

    simulator.faults.add({ path: '/device/page', code: 'B0001', errorMsg: '系统繁忙', times: 1 })
    await kinds.first().click()
    await page.getByText('系统繁忙').waitFor()
    await dialog.waitFor({ state: 'hidden' })

    simulator.faults.add({ path: '/device/page', delay: 1500, times: 1 })
    await kinds.first().click()
    await dialog.getByRole('button', { name: '关闭' }).click()
    await dialog.waitFor({ state: 'hidden' })
    await page.waitForTimeout(1500)
    assert.ok(await dialog.isHidden(), 'a late answer opens nothing again')
  },
)

journey('the ledger keeps what it shows without a connection', async (app) => {
  await app.login('manager')
  await survivesOutage(app, 'AssetLedger')
})
