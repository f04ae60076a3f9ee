import assert from 'node:assert/strict'
import { findNode, tapNode } from '../../steps'
import { type App, journey } from '../../support'

/** A build of the partner that stands at a status. */
function buildAt({ simulator: { world } }: App, wanted: number) {
  const build = world.builds.of(world.stations).find(({ status }) => status === wanted)
  assert.ok(build, `a build at ${wanted}`)
  return build
}

journey('a builder moves devices between the nodes of the topology', async (app) => {
  const { page, simulator } = app
  const { faults, requests, world } = simulator
  const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true })
  const device = (name: string) => page.getByRole('checkbox', { name })
  const isChosen = (name: string) => device(name).getAttribute('aria-checked')
  const tap = (node: string) => tapNode(page, node)

  await app.login('partner')
  const build = buildAt(app, 40)
  const { station, entries, mounts } = build
  const root = `${station.id}-1`
  const [first, second] = entries.filter(({ templateCode }) => templateCode === 'Inverter')
  const [gateway] = entries
  assert.ok(first && second && gateway)
  world.builds.enter(build, [{ code: 'AUX1', templateCode: 'ElectricMeter', attributes: {} }])
  const auxiliary = entries.at(-1) ?? assert.fail()
  auxiliary.meterAttribute = 2

  await app.open('StationBuildCycle', { id: station.id, name: station.name })
  await findNode(page, root)
  faults.add({ path: '/leaf/mounts', status: 500, times: 1 })
  await tap(`${root}-1-0`)
  const retry = page.getByText('加载失败，点击重试')
  await retry.waitFor()
  assert.equal(await button('确认').count(), 0, 'nothing can be sent before the devices are known')
  await retry.click()
  await device(first.code).click()
  await device(second.code).click()
  faults.add({ path: '/leaf/mounts', delay: 500, times: 1 })
  await button('确认').dblclick()
  await button('确认').waitFor({ state: 'detached' })
  assert.deepEqual(mounts.inverters.get(`${root}-1`), [first.id, second.id])
  assert.equal(requests.filter(({ method, path }) => method === 'PUT' && path.endsWith('/leaf/mounts')).length, 1)

  await tap(`${root}-2-0`)
  await device('LM110K').first().waitFor()
  assert.equal(await device(first.code).count(), 0, 'what hangs on one node is offered at no other')
  await button('关闭').click()
  await button('确认').waitFor({ state: 'detached' })
  await tap(`${root}-1-0`)
  await device(first.code).click()
  await button('确认').click()
  await button('确认').waitFor({ state: 'detached' })
  assert.deepEqual(mounts.inverters.get(`${root}-1`), [second.id])

  await tap(root)
  await device(gateway.code).click()
  await device(auxiliary.code).click()
  await device(gateway.code).click()
  assert.equal(await isChosen(auxiliary.code), 'false', 'no auxiliary meter without a main one')
  assert.ok(await device(auxiliary.code).isDisabled())
  await device(gateway.code).click()
  await device(auxiliary.code).click()
  await button('确认').click()
  await button('确认').waitFor({ state: 'detached' })
  assert.deepEqual(mounts.meters.get(root), [gateway.id, auxiliary.id])
})

journey('a builder configures a meter and confirms how it is wired', async (app) => {
  const { page, simulator } = app
  const { faults, requests } = simulator
  const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true })
  const radio = (name: string) => page.getByRole('radio', { name, exact: true })
  const task = (state: '已完成' | '未完成', name: string) =>
    page.getByRole('button', { name: new RegExp(`^${state}\\s*${name}$`) }).first()

  await app.login('partner')
  const { station, entries } = buildAt(app, 20)
  const [meter] = entries
  assert.ok(meter)
  Object.assign(meter, { type: undefined, isConfigured: false, isChecked: false })
  await app.open('StationBuildCycle', { id: station.id, name: station.name })

  await task('未完成', '配置写入').click()
  await page.getByText('电能表型号: PMC350-S5').waitFor()
  assert.ok(await button('配置写入').isDisabled(), 'a main meter has a type')
  await radio('负载表').click()
  await radio('辅助表').waitFor({ state: 'detached' })
  await radio('并网表').click()
  await radio('辅助表').click()
  await radio('并网表').waitFor({ state: 'detached' })
  await radio('主表').click()
  assert.equal(await radio('并网表').getAttribute('aria-checked'), 'true')
  faults.add({ path: '/write_config', code: 'B0001', errorMsg: '设备离线', times: 1 })
  await button('配置写入').click()
  await page.getByText('设备离线').waitFor()
  // A colleague was faster.
  meter.type = 'LoadMeter'
  await button('配置写入').click()
  await page.getByText('配置已变更，请核对后再写入').waitFor()
  assert.equal(await radio('负载表').getAttribute('aria-checked'), 'true')
  await radio('并网表').click()
  await button('配置写入').click()
  await task('已完成', '配置写入').waitFor()
  assert.deepEqual([meter.type, meter.meterAttribute], ['AccessFeederListMeter', 1])

  await task('未完成', '数据校核').click()
  await page.getByText('电能表类型：并网表').waitFor()
  await button('正确安装示意图').click()
  await page.getByText('1 / 1').waitFor()
  await button('返回').last().click()
  // Whoever does not wait for the answer finds it in the list nevertheless.
  faults.add({ path: '/data_check/', delay: 1500, times: 1 })
  await button('校验通过').click()
  await button('返回').first().click()
  await task('未完成', '数据校核').waitFor()
  await task('已完成', '数据校核').waitFor()
  assert.ok(meter.isChecked)
  assert.equal(requests.filter(({ path }) => path.includes('/data_check/')).length, 1)
})
