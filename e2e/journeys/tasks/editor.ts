import assert from 'node:assert/strict'
import { search, takeFiles } from '../../steps'
import { type App, journey, personIn } from '../../support'

const photo = 'src/assets/img/components/logo.png'

/** What somebody does with the form of a task. */
function hands({ page }: App) {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true })
  return {
    button,
    async choose(label: string, option: string) {
      await button(new RegExp(`^${label}`)).click()
      await page.getByRole('option', { name: option, exact: true }).click()
    },
    async findStation(prompt: string, name: string) {
      await button(new RegExp(`^${prompt}`)).click()
      await search(page, name)
      await page.getByRole('button', { name, exact: true }).click()
    },
    async addPhoto() {
      await button('上传图片').last().click()
      await takeFiles(page, photo)
    },
  }
}

journey('an alarm becomes a task, which is received and completed with a picture: the alarm is over', async (app) => {
  const { page, simulator } = app
  const { world } = simulator
  const { button, choose, addPhoto } = hands(app)
  const account = personIn(world, 'owner')
  const stations = world.stationsOf(account)

  await app.login('owner')
  const alarm = world.alarms.since(stations).find(({ end, isTask }) => end === undefined && !isTask)
  assert.ok(alarm)
  await app.open('AlarmDetail', { alarmId: alarm.id })
  await button('转为待办').click()
  await page.getByText(alarm.device.code).waitFor()
  await choose('重要等级', '紧急')
  await button('计划完成时间 24小时内').waitFor()
  await choose('处理人', account.name)
  await page.getByLabel('发起人备注').fill('请带备件')
  await button('确认').dblclick()
  await page.getByText('操作成功').waitFor()

  const ofAlarm = () => world.tasks.of(stations, 0).filter(({ alarmIds }) => alarmIds.includes(alarm.id))
  const [task, ...others] = ofAlarm()
  assert.deepEqual(others, [], 'two taps make one task')
  assert.ok(task)
  assert.deepEqual(
    [task.status, task.importanceLevel, task.processUserId, task.initiateRemark],
    [30, 40, account.id, '请带备件'],
  )

  const openTask = () => app.open('TodoEditor', { taskId: task.id, editType: 'edit' })
  await openTask()
  await button('接收').click()
  await page.getByText('任务已接收').waitFor()
  await openTask()
  await page.getByLabel('处理人备注').fill('已更换风扇')
  await addPhoto()
  await button('完成').click()
  await page.getByText('任务已完成').waitFor()
  const [done] = ofAlarm()
  assert.deepEqual([done?.status, done?.processRemark, done?.processFiles.length], [50, '已更换风扇', 1])
  assert.deepEqual(done?.deviceIds, [alarm.device.id], 'the repair is about the device of its alarm')
  assert.notEqual(world.alarms.find(alarm.id, stations)?.end, undefined)
})

journey(
  'a new task takes nothing along from a station that was chosen before, and survives a failed upload',
  async (app) => {
    const { page, simulator } = app
    const { world } = simulator
    const { button, choose, findStation, addPhoto } = hands(app)
    const account = personIn(world, 'partner')
    const [first, second] = world.stationsOf(account)
    assert.ok(first && second)
    const created = () => world.tasks.of(world.stationsOf(account), world.clock.now() - 60_000)

    await app.login('partner')
    // As after linking a company: who is to do the work is known, but not where.
    await app.open('TodoEditor', { editType: 'add', user: { userId: account.id, userRealName: account.name } })
    await choose('任务类型', '定期巡检')
    await choose('重要等级', '一般')
    await button('确认').click()
    await page.getByRole('alert').getByText('请选择电站').waitFor()
    await findStation('请选择电站', first.name)
    // Meanwhile a colleague links the company that is to do the work.
    const [company = assert.fail()] = world.companies.maintainers.slice(-1)
    const [lead = assert.fail()] = world.companies.usersOf(company)
    world.companies.link(account, company, lead)
    await choose('处理人', lead.realName)
    await page.getByRole('checkbox', { name: '全选' }).click()
    await findStation('请选择电站', second.name)
    await button('确认').click()
    await page.getByText('请选择运维事项').waitFor()

    await page.getByRole('checkbox').nth(1).click()
    await addPhoto()
    simulator.faults.add({ path: '/files/images/upload', code: 'B0001', errorMsg: '系统繁忙', times: 1 })
    await button('确认').click()
    await page.getByText('第1张图片未能上传：系统繁忙').waitFor()
    assert.deepEqual(created(), [])
    await button('确认').click()
    await page.getByText('操作成功').waitFor()

    const [task] = created()
    assert.equal(task?.system.station, second)
    assert.equal(task?.deviceIds.length, 1)
    assert.equal(task?.initiateFiles.length, 1)

    await app.open('TodoEditor', { taskId: task.id, editType: 'edit' })
    await button('删除').click()
    simulator.faults.add({ path: `/maintain_task/${task.id}`, code: 'B0001', errorMsg: '系统繁忙', times: 1 })
    await button('确认删除').click()
    await page.getByText('系统繁忙').waitFor()
    await button('确认删除').click()
    await page.getByText('删除成功').waitFor()
    assert.deepEqual(created(), [])
  },
)

journey(
  'a task whose answer is lost is sent again only by who wants that, and its next step is no second one',
  async (app) => {
    const { page, simulator } = app
    const { world } = simulator
    const { button, choose, findStation } = hands(app)
    const account = personIn(world, 'partner')
    const [station] = world.stationsOf(account)
    assert.ok(station)
    const created = () => world.tasks.of([station], world.clock.now() - 60_000)
    const loseAnswer = (method: string) =>
      simulator.faults.add({
        path: `${method} /api/varn-tavio-app/v1/maintain_task`,
        cut: true,
        afterWork: true,
        times: 1,
      })
    const uncertain = page.getByRole('alert').getByText('未收到平台答复，可能已提交成功')

    await app.login('partner')
    await app.open('TodoEditor', { editType: 'add' })
    await choose('任务类型', '其他')
    await findStation('请选择电站', station.name)
    await choose('重要等级', '一般')

    await page.context().setOffline(true)
    await button('确认').click()
    await page.getByRole('alert').getByText('网络不给力').waitFor()
    await page.context().setOffline(false)
    loseAnswer('POST')
    await button('确认').click()
    await uncertain.waitFor()
    await button('确认').click()
    await button('取消').click()
    assert.equal(created().length, 1)
    await button('确认').click()
    await button('再次提交').click()
    await page.getByText('操作成功').waitFor()
    assert.equal(created().length, 2)

    const [task] = created()
    assert.ok(task)
    await app.open('TodoEditor', { taskId: task.id, editType: 'edit' })
    await button('接收').waitFor()
    loseAnswer('PUT')
    await button('接收').click()
    await page.getByText('任务已接收').waitFor()
    const received = created().find(({ id }) => id === task.id)
    assert.equal(received?.status, 40)

    await app.open('TodoEditor', { taskId: task.id, editType: 'edit' })
    await page.getByLabel('处理人备注').fill('已处理')
    world.tasks.update(account, received, {})
    await button('完成').click()
    await page.getByText('任务已完成，不能再修改').waitFor()
    await page.getByText('已完成', { exact: true }).waitFor()
    assert.equal(await page.getByLabel('处理人备注').inputValue(), '已处理', 'what was not taken is still there')
  },
)

journey('a form that others have overtaken sends nothing, and says what has become of the task', async (app) => {
  const { page, simulator } = app
  const { world } = simulator
  const { button, choose, addPhoto } = hands(app)
  const account = personIn(world, 'owner')
  const colleague = personIn(world, 'care')
  const stations = world.stationsOf(account)
  const system = stations.find((station) => world.stationsOf(colleague).includes(station))?.systems[0]
  assert.ok(system)
  const endpoint = '/api/varn-tavio-app/v1/maintain_task'
  const taskFor = (processor: typeof account) =>
    world.tasks.create(processor === account ? colleague : account, system, {
      taskType: 70,
      importanceLevel: 10,
      processUserId: processor.id,
    })
  const now = (id: string) => world.tasks.find(id, stations) ?? assert.fail('The task is gone')
  const openTask = ({ id }: { id: string }) => app.open('TodoEditor', { taskId: id, editType: 'edit' })
  const isTold = page.getByText('任务已有更新，请核对后再提交')

  await app.login('owner')
  const handedOn = taskFor(account)
  await openTask(handedOn)
  await button('接收').waitFor()
  world.tasks.update(colleague, handedOn, { processUserId: colleague.id, initiateRemark: '先断电！' })
  await button('接收').click()
  await isTold.waitFor()
  await page.getByRole('textbox').getByText('先断电！').waitFor()
  assert.deepEqual([now(handedOn.id).processUserId, now(handedOn.id).initiateRemark], [colleague.id, '先断电！'])
  await isTold.waitFor({ state: 'detached' })
  await page.goBack()

  const received = taskFor(account)
  await openTask(received)
  await button('接收').waitFor()
  world.tasks.update(account, received, {})
  await button('接收').click()
  await isTold.waitFor()
  assert.equal(now(received.id).status, 40)

  // It is completed, but neither the answer nor the look after it arrives.
  await page.getByLabel('处理人备注').fill('已更换风扇')
  simulator.faults.add({ path: `PUT ${endpoint}`, cut: true, afterWork: true, times: 1 })
  simulator.faults.add({ path: `PUT ${endpoint}`, delay: 500, times: 1 })
  const sent = page.waitForRequest((request) => request.method() === 'PUT')
  await button('完成').click()
  await sent
  const heal = simulator.faults.add({ path: `GET ${endpoint}`, status: 502 })
  await page.getByText('未收到平台答复').waitFor()
  heal()
  await page.getByLabel('处理人备注').fill('已更换两个风扇')
  await button('完成').click()
  await button('再次提交').click()
  await page.getByText('任务已完成，本次修改未生效').waitFor()
  assert.equal(now(received.id).processRemark, '已更换风扇')

  const asked = taskFor(colleague)
  await openTask(asked)
  await button('删除').click()
  simulator.faults.add({ path: `DELETE ${endpoint}`, status: 502, times: 1 })
  simulator.faults.add({ path: `POST ${endpoint}/`, code: 'B0001', errorMsg: '系统繁忙' })
  await button('确认删除').click()
  await page.getByText('服务异常').waitFor()
  simulator.faults.clear()
  simulator.faults.add({ path: `DELETE ${endpoint}`, cut: true, afterWork: true, times: 1 })
  await button('确认删除').click()
  await page.getByText('删除成功').waitFor()
  assert.equal(world.tasks.find(asked.id, stations), undefined)

  const finished = taskFor(colleague)
  await openTask(finished)
  await button('删除').click()
  world.tasks.update(colleague, world.tasks.update(colleague, finished, {}), { processRemark: '已更换风扇' })
  await button('确认删除').click()
  await page.getByText('任务已完成，不能删除').waitFor()
  assert.equal(now(finished.id).processRemark, '已更换风扇')

  const waysOn = [
    () => choose('处理人', colleague.name),
    async (begun: ReturnType<typeof taskFor>) => {
      world.tasks.update(account, begun, { processUserId: colleague.id })
      await button('完成').click()
      await isTold.waitFor()
    },
  ]
  for (const handOn of waysOn) {
    const begun = world.tasks.update(account, taskFor(account), {})
    await openTask(begun)
    await page.getByLabel('处理人备注').fill('已拆下风扇')
    await addPhoto()
    await handOn(begun)
    await button('确认').click()
    await page.getByText('操作成功').waitFor()
    const { processUserId, processRemark, processFiles } = now(begun.id)
    assert.deepEqual([processUserId, processRemark, processFiles.length], [colleague.id, '已拆下风扇', 1])
    await page.getByText('操作成功').waitFor({ state: 'detached' })

    // Whoever gets it back reads that before he receives or deletes it.
    world.tasks.update(colleague, now(begun.id), { processUserId: account.id })
    await openTask(begun)
    await button('接收').waitFor()
    await page.getByText('已拆下风扇').waitFor()
    await page.goBack()
  }
})

journey('an alarm or a warning becomes one task, whoever is faster and whatever answer is lost', async (app) => {
  const { page, simulator } = app
  const { world } = simulator
  const { button, choose } = hands(app)
  const [account, colleague] = ['13800000001', '13800000002'].map((phone) => world.people.byPhone(phone))
  assert.ok(account && colleague)
  const stations = world.stationsOf(account)
  const [warning] = world.warnings
    .since(stations, 0)
    .filter(({ end, incident }) => end === undefined && !world.tasks.isTaken(incident))
  const alarm = world.alarms.since(stations).find(({ end, isTask }) => end === undefined && !isTask)
  assert.ok(warning && alarm)

  await app.login('owner')
  await app.open('EarlyWarningDetail', { alarmId: warning.id })
  await button('转为待办').click()
  await choose('重要等级', '一般')
  await choose('处理人', account.name)
  await page.getByLabel('发起人备注').fill('请清洗')
  const faster = world.tasks.create(colleague, warning.incident.system, { taskType: 10, warningIds: [warning.id] })
  await button('确认').click()
  await page.getByText('已转待办，请勿重复提交').waitFor()
  const received = world.tasks.update(colleague, faster, { processUserId: colleague.id })
  world.tasks.update(colleague, received, {})
  await button('确认').click()
  await page.getByText('预警已恢复，无需转为待办').waitFor()
  assert.equal(await page.getByLabel('发起人备注').inputValue(), '请清洗')
  assert.equal(world.tasks.about(warning.incident).length, 1)

  await app.open('AlarmDetail', { alarmId: alarm.id })
  await button('转为待办').click()
  await choose('处理人', account.name)
  simulator.faults.add({ path: 'POST /api/varn-tavio-app/v1/maintain_task', cut: true, afterWork: true, times: 1 })
  await button('确认').click()
  await page.getByText('操作成功').waitFor()
  assert.equal(world.tasks.of(stations, 0).filter(({ alarmIds }) => alarmIds.includes(alarm.id)).length, 1)
})
