import assert from 'node:assert/strict'
import { survivesOutage } from '../../outage'
import { heard, search, takeFiles } from '../../steps'
import { journey, personIn } from '../../support'

const photos = ['logo', 'empty-sample'].map((name) => `src/assets/img/components/${name}.png`)

journey('a record of work is written with pictures after a failure, changed and deleted, once each', async (app) => {
  const { page, simulator } = app
  const { world } = simulator
  const account = personIn(world, 'partner')
  const stations = world.stationsOf(account)
  const [station] = stations
  assert.ok(station)
  const earlier = new Set(world.logs.of(stations).map(({ id }) => id))
  const written = () => world.logs.of(stations).filter(({ id }) => !earlier.has(id))
  const button = (name: string | RegExp) => page.getByRole('button', { name })

  await app.login('partner')
  await app.open('DevOpsLog')
  await button('新增运维日志').click()
  await button('提交').click()
  await page.getByText('请检查必填项').waitFor()
  await page.getByText('此电站不存在').waitFor()

  await button(/^电站/).click()
  await search(page, station.name)
  await page.getByText(station.name, { exact: true }).last().click()
  await button(/^任务类型 /).click()
  await page.getByRole('option', { name: '设备更换' }).click()
  await button(/^设备 /).click()
  await page.getByRole('checkbox').nth(1).click()
  await button('确定').click()
  await page.getByLabel('问题描述').fill('采集器损坏')
  await page.getByRole('radio', { name: '是', exact: true }).click()
  await page.getByLabel('解决详情').fill('已更换')
  await button('上传图片').click()
  await takeFiles(page, photos)
  for (const photo of await page.getByRole('checkbox', { name: '选择' }).all()) await photo.click()
  await page.getByText('使用照片(2/9)').click()
  await page.getByLabel('查看图片2').waitFor()

  simulator.faults.add({ path: '/scene_maintain', code: 'B0001', errorMsg: '系统繁忙', times: 1 })
  await button('提交').click()
  await page.getByText('系统繁忙').waitFor()
  assert.deepEqual(written(), [])
  await button('提交').dblclick()
  await page.getByText('提交成功').waitFor()
  const [log, ...others] = written()
  assert.deepEqual(others, [])
  assert.ok(log)
  assert.deepEqual(
    [log.station, log.maintainType, log.resolvedDesc, log.pictureKeyList.length, log.deviceSimpleInfoList?.length],
    [station, 200, '已更换', 2, 1],
  )

  // The list, to which the form returns by itself, begins with it.
  await page
    .getByRole('button', { name: new RegExp(`${station.name}.*${account.name}`) })
    .first()
    .click()
  // Its pictures are edited, too.
  await page.getByLabel('查看图片1').waitFor()
  await button('编辑').click()
  await button('提交').waitFor()
  await page.getByLabel('查看图片1').last().click()
  await page.getByText('1 / 2').waitFor()
  await button('删除').last().click()
  await page.getByText('要删除这张照片吗？').waitFor()
  await page.getByText('删除', { exact: true }).last().click()
  await button('返回').last().click()
  await button('提交').waitFor()
  await heard('one picture is left', async () => (await button(/^查看图片/).count()) === 1)
  await page.getByLabel('问题描述').fill('采集器进水')
  await button('提交').click()
  await page.getByText('修改成功').waitFor()
  assert.deepEqual(
    written().map(({ maintainDesc, pictureKeyList }) => [maintainDesc, pictureKeyList]),
    [['采集器进水', log.pictureKeyList.slice(1)]],
  )
  // Who doesn't wait is led past the record as it was.
  await page.goBack()
  await page
    .getByRole('button', { name: new RegExp(`${station.name}.*${account.name}`) })
    .first()
    .click()
  await page.getByText('采集器进水').waitFor()
  const [changed] = written()
  assert.ok(changed)
  world.logs.change(changed, { maintainDesc: '采集器受潮' })
  await page.evaluate(() => globalThis.tavio.emit('savedLate'))
  await page.getByText('采集器受潮').waitFor()
  // Who gives the form up reads on the page, too, what others have written.
  world.logs.change(changed, { maintainDesc: '采集器烧毁' })
  await button('编辑').click()
  await button('提交').waitFor()
  await button('返回').last().click()
  await page.getByText('确定', { exact: true }).click()
  await page.getByText('采集器烧毁').waitFor()
  await button('删除').click()
  await page.getByText('确定', { exact: true }).click()
  await button('新增运维日志').waitFor()
  assert.deepEqual(written(), [])

  // Work without an end was done on one day, and stays so.
  const { pictureKeyList } = log
  const cleaning = { maintainType: 300, startDate: '2026-06-10', maintainDesc: '清洗', pictureKeyList }
  const { id } = world.logs.add(account.name, station, cleaning)
  const edit = async () => {
    await app.open('DevOpsDetail', { id, stationName: station.name, creator: account.name })
    await button('编辑').last().click()
    await button('提交').waitFor()
  }
  const showPictures = simulator.faults.add({ path: '/file/key_url', status: 503 })
  await edit()
  showPictures()
  // Another way to the record leads back to its form, which still lacks the pictures.
  await edit()
  await button('提交').click()
  await page.getByText('修改成功').waitFor()
  assert.equal(written()[0]?.endDate, '2026-06-10')
  assert.deepEqual(written()[0]?.pictureKeyList, pictureKeyList)
})

journey('a record begun at a device is of that device, whichever station was chosen on the way', async (app) => {
  const { page, simulator } = app
  const { world } = simulator
  const account = personIn(world, 'partner')
  const stations = world.stationsOf(account)
  const inverter = world.condition.devicesOf(
    stations.flatMap(({ systems }) => systems),
    ['Inverter'],
  )[0]
  assert.ok(inverter)
  const { station } = inverter.system
  const other = stations.find((one) => one !== station)
  assert.ok(other)
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  const chooseStation = async (name: string) => {
    await button(/^电站/).click()
    await search(page, name)
    await page.getByText(name, { exact: true }).filter({ visible: true }).last().click()
  }

  await app.login('partner')
  await app.open('SingleDevice', { stationId: station.id, thingCode: inverter.code })
  await button(/^此设备已有/).click()
  await button('新增运维日志').click()
  await page.getByText(inverter.name, { exact: true }).last().waitFor()
  await chooseStation(other.name)
  await button('设备 请选择设备').waitFor()
  await chooseStation(station.name)
  await button('设备 请选择设备').waitFor({ state: 'detached' })
  await button(/^任务类型 /).click()
  await page.getByRole('option', { name: '故障检修' }).click()
  await page.getByLabel('问题描述').fill('停机')
  await button('提交').click()
  await page.getByText('提交成功').waitFor()
  const [log] = world.logs.of(stations)
  assert.deepEqual([log?.station, log?.deviceSimpleInfoList], [station, [{ code: inverter.code, name: inverter.name }]])

  // Who gives a refused change up is back at the record, and a saved one leads to the records of this device alone.
  const change = async (description: string) => {
    await button('编辑').click()
    await page.getByLabel('问题描述').fill(description)
    await button('提交').click()
  }
  const record = button(new RegExp(`${station.name}.*${account.name}`))
  await record.click()
  simulator.faults.add({ path: 'PUT ', code: 'B0001', errorMsg: '系统繁忙', times: 1 })
  await change('停机，已断电')
  await page.getByText('系统繁忙').waitFor()
  await button('返回').last().click()
  await page.getByText('确定', { exact: true }).click()
  await change('停机，已复电')
  await page.getByText('修改成功').waitFor()
  await page.goBack()
  await heard('the list asks for the records of this device', () => {
    const query = simulator.requests.findLast(({ path }) => path.endsWith('/scene_maintain/page'))
    return JSON.stringify(query?.body).includes(inverter.code)
  })
  await record.waitFor()
})

journey('the records of work keep what they show without a connection', async (app) => {
  await app.login('owner')
  await app.open('DevOpsLog')
  await survivesOutage(app, 'DevOpsLog', undefined, 480)
})

journey(
  'on a low phone the records of work can be loaded after a failure, too',
  { context: { viewport: { width: 360, height: 640 } } },
  async (app) => {
    const { page, simulator } = app

    await app.login('owner')
    simulator.faults.add({ path: '/scene_maintain/page', status: 500, times: 1 })
    await app.open('DevOpsLog')
    await page.getByText('本月完成：').waitFor()
    await page.getByRole('button', { name: '加载失败，点击重试' }).click()
    await page.getByText('日期：').first().waitFor()
  },
)
