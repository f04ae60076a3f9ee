import assert from 'node:assert/strict'
import { heard, reachable, tapNode } from '../../steps'
import { type App, journey } from '../../support'

const SUBMISSION = 'POST /api/varn-tavio-app/v6/quick_stations'

/** A build of the partner that stands at a status. */
function buildAt({ simulator: { world } }: App, wanted: number) {
  const builds = world.builds.of(world.stations)
  const build = builds.find(({ status, isHistory }) => status === wanted && !isHistory)
  assert.ok(build, `a build at ${wanted}`)
  return build
}

journey('a builder divides the meters of a station among its cabinets', async (app) => {
  const { page, simulator } = app
  const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true })
  const sent = () => simulator.requests.filter(({ method, path }) => method === 'POST' && path.endsWith('/processes'))
  const listed = () => simulator.requests.filter(({ path }) => path.endsWith('/processes/page')).length

  await app.login('partner')
  const { station } = buildAt(app, 30)
  await page.getByRole('button', { name: '应用', exact: true }).click()
  await page.getByText('快速建站', { exact: true }).click()
  await page.getByPlaceholder('请输入合同编号/电站名称').fill(station.name.slice(0, 5))
  const row = page.getByRole('link', { name: station.name })
  await page.getByText('数据核查', { exact: true }).first().waitFor({ state: 'hidden' })

  const repair = simulator.faults.add({ path: '/latestStatus', status: 500 })
  await row.click()
  const retry = page.getByText('加载失败，点击重试')
  await retry.waitFor()
  assert.equal(await button('下一步').count(), 0, 'nothing can be sent before the build is known')
  repair()
  await retry.click()

  await button('下一步').click()
  await page.getByText('有并网表未分配!').waitFor()
  assert.equal(sent().length, 0)
  await button('关口表1增加').click()
  await button('新增').click()
  await button('关口表2增加').click()
  assert.ok(await button('关口表1增加').isDisabled(), 'each meter has its cabinet')

  // What the user has entered outlasts a failure, a visit to another step and a change by somebody else.
  simulator.faults.add({ path: SUBMISSION, times: 1, errorMsg: '系统繁忙' })
  await button('下一步').click()
  await page.getByText('系统繁忙').waitFor()
  await button('上一步').click()
  await button('关口表2增加').waitFor({ state: 'hidden' })
  await button('形成拓扑').click()
  await button('删除关口表2').click()
  await button('关口表1增加').click()

  simulator.faults.add({ path: SUBMISSION, times: 1, delay: 500 })
  await button('下一步').dblclick()
  await button('关口表1增加').waitFor({ state: 'hidden' })
  assert.deepEqual(
    sent().map(({ code }) => code === '00000'),
    [false, true],
    'two presses send once',
  )
  await button('上一步').click()
  await button('新增').waitFor({ state: 'hidden' })
  await button('下一步').click()
  await heard('a committed step is only left', () => JSON.stringify(sent().at(-1)).includes('"commitFlag":false'))

  // Whoever takes the loading sign away and turns to another step stays there when the answer comes.
  await button('上一步').click()
  await button('关口表1增加').waitFor()
  simulator.faults.add({ path: SUBMISSION, times: 1, delay: 3000 })
  const answered = page.waitForResponse((response) => response.url().endsWith('/processes'))
  await button('下一步').click()
  await page.getByRole('status').waitFor()
  await reachable(page)
  await page.touchscreen.tap(187, 300)
  await button('设备录入').click()
  await answered
  await page.waitForTimeout(500)
  assert.ok(await button('逆变器SN录入').isVisible())

  const before = listed()
  await button('返回').click()
  await row.getByText('设备挂载').waitFor()
  assert.equal(listed(), before, 'the list need not be asked again')
  await page.evaluate(() => globalThis.tavio.emit('savedLate'))
  await heard('what changes later is asked for', () => listed() === before + 1)
})

journey('a station is built from its first device to the end, with a failed check on the way', async (app) => {
  const { page, simulator } = app
  const { builds } = simulator.world
  const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true })
  const mount = async (node: string, device: string) => {
    await tapNode(page, node)
    await page.getByRole('checkbox', { name: device }).click()
    await button('确认').click()
    await button('确认').waitFor({ state: 'detached' })
  }
  const inverter = 'LM110K2026060001'

  await app.login('partner')
  const { station } = buildAt(app, 10)
  const row = page.getByRole('link', { name: station.name })
  await app.open('StationBuild')
  await row.click()

  await button('下一步').click()
  await page.getByText('缺少逆变器！').waitFor()
  for (const [entry, sn] of [
    ['逆变器SN录入', inverter],
    ['电能表SN录入', 'GATE'],
    ['电能表SN录入', 'CABINET'],
  ] as const) {
    await button(entry).click()
    await page.getByRole('textbox', { name: '设备SN', exact: true }).fill(sn)
    await button('确定').click()
    await button('确认').click()
    await page.getByText(`SN：${sn}`).waitFor()
  }
  await button('下一步').click()
  await page.getByText('电能表配置未完成！').waitFor()
  const task = (name: string) => page.getByRole('button', { name }).filter({ visible: true })
  for (const [index, type] of ['关口表', '并网表'].entries()) {
    await task('配置写入').nth(index).click()
    await page.getByRole('radio', { name: type }).click()
    await task('配置写入').click()
    await page.getByText('以下信息需填入:').waitFor({ state: 'detached' })
    await task('数据校核').nth(index).click()
    await task('校验通过').click()
    await task('校验通过').waitFor({ state: 'detached' })
  }
  await button('下一步').click()
  await page.getByText('请确定准确性，否则将影响数据统计准确性').waitFor()
  await button('确定').click()

  await button('关口表1增加').click()
  await button('下一步').click()
  const root = `${station.id}-1`
  await mount(root, 'GATE')
  await mount(`${root}-1`, 'CABINET')
  await button('下一步').click()
  await page.getByText('请仔细核对拓扑关系。').waitFor()
  await button('确定').click()

  await page.getByText('请进行数据核查').waitFor()
  await button('数据核查').last().click()
  await button('数据核查中…').waitFor()
  builds.endAudits()
  await button('数据核查').click()
  await page.getByText('设备未挂载，没有数据').waitFor()
  await page.getByText(`(SN:${inverter})`).waitFor()

  await button('上一步').click()
  await mount(`${root}-1-0`, inverter)
  await button('下一步').click()
  await button('重新核查').click()
  await button('数据核查中…').waitFor()
  builds.endAudits()
  await button('数据核查').click()
  await button('完成').click()
  await row.getByText('已完成').waitFor()
  assert.ok(builds.isReady(station))
  await row.click()
  await page.getByText('快速建站已完成').waitFor()
})

journey('a build whose end was not heard of is not to be submitted again', async (app) => {
  const { page, simulator } = app
  const { builds } = simulator.world
  const finish = page.getByRole('button', { name: '完成', exact: true })

  await app.login('partner')
  const build = buildAt(app, 50)
  builds.requestAudit(build)
  builds.endAudits()
  await app.open('StationBuildCycle', { id: build.station.id, name: build.station.name })
  await finish.waitFor()
  simulator.faults.add({ path: SUBMISSION, cut: true, afterWork: true, times: 1 })
  await finish.click()
  await page.getByText('网络不给力，请稍后重试…').waitFor()
  await finish.click()
  await page.getByText('快速建站已完成').waitFor()
  await page.waitForTimeout(500)
  assert.equal(await page.getByText('流程已变更，请重新提交').count(), 0)
})

journey('a builder goes on from what his colleague has done meanwhile', async (app) => {
  const { page, simulator } = app
  const { builds } = simulator.world
  const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true })
  const enter = (code: string, templateCode: 'Inverter' | 'ElectricMeter') =>
    builds.enter(build, [{ code, templateCode, attributes: {} }])

  await app.login('partner')
  const build = buildAt(app, 20)
  const inverters = build.entries.filter(({ templateCode }) => templateCode === 'Inverter')
  const configure = () => {
    for (const entry of build.entries)
      Object.assign(entry, { type: entry.type ?? 'AccessFeederListMeter', isConfigured: true, isChecked: true })
  }
  configure()
  await app.open('StationBuildCycle', { id: build.station.id, name: build.station.name })
  await button('下一步').waitFor()
  enter('METER', 'ElectricMeter')
  await button('下一步').click()
  await page.getByText('电能表配置未完成！').waitFor()
  configure()
  await button('设备录入').click()
  await page.getByLabel('未完成').first().waitFor({ state: 'detached' })
  enter('LM110K2026060001', 'Inverter')
  await button('下一步').click()
  await page.getByText(`该电站逆变器共 ${inverters.length + 1} 台`).waitFor()
  // The platform takes the step, though its answer is lost.
  simulator.faults.add({ path: SUBMISSION, cut: true, afterWork: true, times: 1 })
  await button('确定').click()
  await page.getByText('网络不给力，请稍后重试…').waitFor()
  await button('下一步').click()

  await button('关口表1增加').click()
  await button('关口表1增加').click()
  await button('关口表1增加').click()
  const transformers = [1, 2].map((gridCabinetCount) => ({ electricMeterType: 'grid', gridCabinetCount }))
  builds.submit(build, 30, true, JSON.stringify({ transformers }))
  await button('下一步').click()
  await page.getByText('本步骤已提交，请核对后继续').waitFor()
  await button('下一步').click()

  const [cabinet, other] = [`${build.station.id}-1-1`, `${build.station.id}-2-1`]
  const [mine, taken, added] = inverters
  assert.ok(mine && taken && added)
  await tapNode(page, `${cabinet}-0`)
  for (const { code } of [mine, taken]) await page.getByRole('checkbox', { name: code }).click()
  // A notification may lead elsewhere in between.
  await app.open('AboutUs')
  await button('确认').waitFor({ state: 'detached' })
  await button('返回').last().click()
  await page.getByRole('checkbox', { name: taken.code, checked: true }).waitFor()
  builds.mount(build, cabinet, 'inverters', [added.id])
  builds.mount(build, other, 'inverters', [taken.id])
  await button('确认').click()
  await page.getByText('挂载已变更，请核对后再确认').waitFor()
  await page.getByRole('checkbox', { name: taken.code }).waitFor({ state: 'detached' })
  await button('确认').click()
  await button('确认').waitFor({ state: 'detached' })
  assert.deepEqual(build.mounts.inverters.get(cabinet), [added.id, mine.id])

  // A meter has its place alone: that of a colleague is seen before another one replaces it.
  const [meter, others] = build.entries.filter(
    ({ templateCode, type }) => templateCode === 'ElectricMeter' && type === 'AccessFeederListMeter',
  )
  assert.ok(meter && others)
  await tapNode(page, cabinet)
  await page.getByRole('checkbox', { name: meter.code }).click()
  builds.mount(build, cabinet, 'meters', [others.id])
  await button('确认').click()
  await page.getByRole('checkbox', { name: others.code, checked: true }).waitFor()
  assert.deepEqual(build.mounts.meters.get(cabinet), [others.id])
  await button('关闭').click()
  await button('确认').waitFor({ state: 'detached' })

  builds.submit(build, 40, true)
  await button('数据核查').click()
  await page.getByText('请进行数据核查').waitFor()
  builds.requestAudit(build)
  const { audit } = build
  await button('数据核查').last().click()
  await button('数据核查中…').waitFor()
  assert.equal(build.audit, audit, 'the check that a colleague has asked for goes on')

  await button('设备录入').click()
  await button('逆变器SN录入').click()
  await page.getByRole('textbox', { name: '设备SN', exact: true }).fill('LM110K2026060002')
  await button('确定').click()
  const entered = build.entries.length
  build.status = 0
  await button('确认').click()
  await page.getByText('建站已完成！').waitFor()
  assert.equal(build.entries.length, entered)
})
