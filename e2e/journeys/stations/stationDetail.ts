import assert from 'node:assert/strict'
import { survivesOutage } from '../../outage'
import { followRequests, heard, leaveAndReturn, takeFiles } from '../../steps'
import { journey, personIn } from '../../support'

const photo = 'src/assets/img/components/empty-sample.png'

journey('another station in the open page leaves nothing of the first, however late that one answers', async (app) => {
  const { page, simulator } = app
  const stationWith = (type: string) =>
    simulator.world.stations.find(({ systems }) => systems.every((system) => system.type === type))
  const [solar, storage] = [stationWith('DistributedPV'), stationWith('Ess_Station')]
  const title = (name?: string) => page.getByRole('heading', { name })
  const control = page.getByRole('button', { name: '远程开关机' })
  const tab = (name: string, selected: boolean) => page.getByRole('tab', { name, exact: true, selected })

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
})

journey('a station that another one covered is as it was, and has been visited once', async (app) => {
  const { page, simulator } = app
  const settled = followRequests(page)
  const [first, second] = simulator.world.stations
  const visits = () => simulator.tracked.filter(({ componentId }) => componentId === 'StationDetail').length
  const tabs = () => page.getByRole('tab').filter({ visible: true }).allInnerTexts()

  await app.login('owner')
  await app.open('StationDetail', { stationId: first?.id, activeTab: 'run' })
  await page.getByText('今日用电量').waitFor()
  const before = await tabs()
  await heard('the visit is reported', () => visits() > 0)

  const path = `/${second?.id}/in_service/system`
  simulator.faults.add({ path, spoil: (data) => ({ ...(data as object), permissions: [] }) })
  await app.open('Monitor', { stationId: second?.id })
  await page.getByText('系统监测').waitFor()
  await settled()
  assert.equal(visits(), 1)
  const asked = simulator.requests.length
  await page.goBack()
  await page.getByText('今日用电量').waitFor()
  assert.deepEqual(await tabs(), before)
  assert.equal(simulator.requests.length, asked, 'nothing is built anew')
})

journey('the home of "2.0" finds a station as soon as there is one, and has its tabs before its head', async (app) => {
  const { page, simulator } = app
  const giveStation = simulator.faults.add({ path: 'first_priority/info', spoil: () => null })

  await app.login('keeper')
  await page.getByText('暂无电站').waitFor()
  giveStation()
  const giveHead = simulator.faults.add({ path: '/stations/station/basic/', code: 'B0001', errorMsg: '系统繁忙' })
  await leaveAndReturn(page)
  await page.getByText('加载失败，点击重试').waitFor()
  await page.getByRole('tab', { name: '项目' }).click()
  await page.getByText('项目里程碑').waitFor()
  giveHead()
  await leaveAndReturn(page)
  await page.getByRole('heading', { name: simulator.world.stations[1]?.name }).waitFor()
  await page.getByRole('tab', { name: '项目', selected: true }).waitFor()
})

journey('a station gets a picture of its own, which all others see from then on', async (app) => {
  const { page, simulator } = app
  const [station] = simulator.world.stations
  const send = async () => {
    await page.getByRole('button', { name: '上传图片' }).click()
    await takeFiles(page, photo)
    await page.getByRole('checkbox', { name: '选择' }).first().click()
    await page.getByText(/^使用照片/).click()
  }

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
})

for (const account of ['care', 'manager'] as const)
  journey(`the page of a station keeps what it shows to the ${account} without a connection`, async (app) => {
    const { world } = app.simulator
    const [station] = world.stationsOf(personIn(world, account))
    await app.login(account)
    await survivesOutage(app, 'StationDetail', { stationId: station?.id, activeTab: 'project' })
    const tabs = await app.page.getByRole('tab').allInnerTexts()
    assert.equal(tabs.includes('收益'), account === 'manager', 'income is not for everybody')
  })
