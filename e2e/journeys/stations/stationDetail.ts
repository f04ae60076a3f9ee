import assert from 'node:assert/strict'
import { test } from 'node:test'
import { survivesOutage } from '../../outage'
import { heard } from '../../steps'
import { openApp } from '../../support'

const photo = 'src/assets/img/components/empty-sample.png'

test('another station in the open page leaves nothing of the first, however late that one answers', async () => {
  const app = await openApp()
  const { page, simulator } = app
  const stationWith = (type: string) =>
    simulator.world.stations.find(({ systems }) => systems.every((system) => system.type === type))
  const [solar, storage] = [stationWith('DistributedPV'), stationWith('Ess_Station')]
  const title = (name?: string) => page.getByRole('heading', { name })
  const control = page.getByRole('button', { name: '远程开关机' })
  const tab = (name: string, selected: boolean) => page.getByRole('tab', { name, exact: true, selected })
  try {
    await app.login('owner')
    await app.open('StationDetail', { stationId: solar?.id, activeTab: 'run' })
    await title(solar?.name).waitFor()
    await tab('运行', true).waitFor()
    await control.waitFor()

    // Whoever returns with the same wish is led there again; a mere reload moves nothing.
    await tab('收益', false).click()
    await page.evaluate(() => globalThis.tavio.emit('updateStationDetail'))
    await tab('收益', true).waitFor()
    await app.open('StationDetail', { stationId: solar?.id, activeTab: 'run' })
    await tab('运行', true).waitFor()
    await tab('收益', false).click()
    await app.open('StationDetail', { stationId: solar?.id })
    await page.waitForTimeout(300)
    assert.equal(await tab('收益', true).count(), 1, 'an earlier wish is forgotten')

    simulator.faults.add({ path: `/${solar?.id}/in_service/system`, delay: 1500, times: 1 })
    await page.evaluate(() => globalThis.tavio.emit('updateStationDetail'))
    await app.open('StationDetail', { stationId: storage?.id })
    await title(storage?.name).waitFor()
    await tab('收益', true).waitFor()
    await page.waitForTimeout(2000)
    assert.equal(await title(storage?.name).count(), 1)
    assert.equal(await title(solar?.name).count(), 0)
    assert.equal(await control.count(), 0, 'a storage has no inverters to switch off')
    assert.deepEqual(app.errors, [])
  } finally {
    await app.close()
  }
})

test('a station gets a picture of its own, which all others see from then on', async () => {
  const app = await openApp()
  const { page, simulator } = app
  const [station] = simulator.world.stations
  const send = async () => {
    await page.getByRole('button', { name: '上传图片' }).click()
    const [chooser] = await Promise.all([page.waitForEvent('filechooser'), page.getByText('从手机相册中选择').click()])
    await chooser.setFiles(photo)
    await page.getByRole('checkbox', { name: '选择' }).first().click()
    await page.getByText(/^使用照片/).click()
  }
  try {
    await app.login('owner')
    await app.open('StationDetail', { stationId: station?.id })
    simulator.faults.add({ path: '/background/upload', code: 'B0001', errorMsg: '系统繁忙', times: 1 })
    await send()
    await page.getByText('系统繁忙').waitFor()
    assert.equal(simulator.world.stationPictures.size, 0)
    await send()
    await heard('the picture has come', () => simulator.world.stationPictures.has(String(station?.id)))
    await page.evaluate(() => globalThis.tavio.emit('updateStationDetail'))
    await page.locator('img[src*="/files/"]').first().waitFor({ state: 'attached' })
    assert.deepEqual(app.errors, [])
  } finally {
    await app.close()
  }
})

test('the page of a station keeps what it shows without a connection, in both workspaces', async () => {
  for (const account of ['care', 'manager'] as const) {
    const app = await openApp()
    try {
      const [station] = app.simulator.world.stations
      await app.login(account)
      await survivesOutage(app, 'StationDetail', { stationId: station?.id, activeTab: 'project' })
      const tabs = await app.page.getByRole('tab').allInnerTexts()
      assert.equal(tabs.includes('收益'), account === 'manager', 'income is not for everybody')
      assert.deepEqual(app.errors, [])
    } finally {
      await app.close()
    }
  }
})
