import assert from 'node:assert/strict'
import { timeText } from '../../../simulator/world/clock'
import { survivesOutage } from '../../outage'
import { heard, search } from '../../steps'
import { type Account, type App, journey, personIn } from '../../support'

/** What there is for a user. */
function worldOf({ simulator: { world } }: App, visitor: Account) {
  const account = personIn(world, visitor)
  const stations = world.stationsOf(account)
  return { world, account, stations, alarms: world.alarms.since(stations).filter(({ end }) => end === undefined) }
}

const back = ({ page }: App) => page.getByRole('button', { name: '返回' }).last().click()

journey('a station in trouble is followed from the message centre, and its dot goes out', async (app) => {
  const { page, simulator } = app
  const row = page.getByRole('button', { name: '告警通知' })
  const notices = page.getByRole('link', { name: /发生异常，请及时关注/ })

  await app.login('owner')
  const { world, account, stations } = worldOf(app, 'owner')
  const [newest] = world.notices.of(account, stations, 'alarm')
  assert.ok(newest)
  await page.getByTestId('com.lumora.tavioapp:id/Messages').click()
  await row.getByLabel('未读').waitFor()
  await row.click()
  await notices.first().click()
  await page.getByText(newest.about.system.station.name, { exact: true }).last().waitFor()
  await page.getByText('解决方法').first().waitFor()

  const gone = simulator.faults.add({ path: '/warnings/station/detail/', code: 'B0001', errorMsg: '系统繁忙' })
  await app.open('MsStationDetail', { stationId: newest.about.system.station.id, notificationId: 'alarm-0' })
  await page.getByText('系统繁忙').waitFor()
  gone()
  await app.open('MsStationDetail', { stationId: newest.about.system.station.id, notificationId: newest.id })
  await page.getByRole('button', { name: '查看场站异常' }).click()
  await heard('the faults are open', () => simulator.tracked.at(-1)?.componentId === 'FaultDetail')
  await back(app)
  await back(app)

  await page.getByRole('button', { name: '筛选' }).click()
  await page.getByText('安全隐患', { exact: true }).last().click()
  await page.getByRole('button', { name: '确定' }).click()
  await notices.filter({ hasText: '通讯异常' }).first().waitFor({ state: 'detached' })
  await back(app)
  await row.waitFor()
  await row.getByLabel('未读').waitFor({ state: 'detached' })
})

for (const visitor of ['owner', 'manager'] as const)
  journey(`notifications open the alarms that they name, also over an open list (${visitor})`, async (app) => {
    const { page, simulator } = app

    await app.login(visitor)
    await heard('the phone is known by its user', () => simulator.push.aliases.length === 1)
    const { world, account, stations, alarms } = worldOf(app, visitor)
    const areUnread = () => world.notices.of(account, stations, 'deviceAlarm').some(({ isUnread }) => isUnread)
    const [first, second] = alarms.filter(({ id }) => !id.includes('-'))
    assert.ok(first && second)
    const tap = ({ id, start, device }: typeof first, messageTarget: 1 | 2) =>
      simulator.push.tap({
        pageKey: 'warningMessage',
        params: { id, messageTarget, occurTime: start, stationId: device.system.station.id },
      })
    const detail = (name: string) => page.getByText(`${name}电站状态发生异常，请及时关注`).last()

    // The second comes while the first is open, the third while the list is in front.
    for (const alarm of [first, second, first]) {
      tap(alarm, 1)
      await heard('the alarm is open', () =>
        simulator.requests.some(({ path, code }) => code && path.includes(`/alarms/devices/${alarm.id}-`)),
      )
      await detail(alarm.device.system.station.name).waitFor()
      await page.getByText('可能原因').waitFor()
      if (alarm !== second) continue
      // The list of the others has come, but nobody has seen it.
      assert.ok(areUnread())
      await back(app)
      await heard('the list counts as read', () => !areUnread())
    }

    // The page of a station's alarm opens in "2.0" alone.
    tap(second, 2)
    await page.getByText('可能原因').waitFor({ state: 'detached' })
    if (visitor === 'manager') await page.getByText('查看电站').waitFor()
  })

journey('a station in trouble is found and becomes a task, and its notice says so', async (app) => {
  const { page } = app

  await app.login('manager')
  const { world, account, stations } = worldOf(app, 'manager')
  const free = world.notices
    .of(account, stations, 'alarm')
    .map(({ about }) => about)
    .find((incident) => incident.end > world.clock.now() && !world.tasks.isTaken(incident))
  assert.ok(free)
  const notice = page.getByText(`${free.system.station.name}电站状态发生异常`).last()
  await app.open('AlarmNotification')
  await notice.waitFor()
  await page.getByRole('button', { name: '请输入电站名称' }).last().click()
  await search(page, free.system.station.name)
  await page.getByRole('button', { name: '转为待办' }).last().click()
  await page.getByRole('button', { name: `处理人 ${account.name}` }).waitFor()
  await page.getByRole('button', { name: '确认' }).click()
  await heard('somebody is to see to it', () => world.tasks.isTaken(free))
  await page.getByRole('button', { name: '待办' }).last().filter({ hasText: '已转待办' }).waitFor()
  await notice.waitFor()
})

journey('a notification closes no task that is being written', async (app) => {
  const { page, simulator } = app
  const text = page.locator('textarea').filter({ visible: true }).first()

  await app.login('manager')
  await heard('the phone is known by its user', () => simulator.push.aliases.length === 1)
  const [alarm] = worldOf(app, 'manager').alarms
  assert.ok(alarm)
  await app.open('AlarmNotification')
  await page.getByRole('button', { name: '转为待办' }).first().click()
  await text.fill('逆变器外壳有焦味')
  const { id, start } = alarm
  simulator.push.tap({ pageKey: 'warningMessage', params: { id, messageTarget: 1, occurTime: start } })
  await page.getByText('可能原因').waitFor()
  await back(app)
  await page.getByRole('tab', { name: '设备告警' }).last().waitFor()
  await back(app)
  assert.equal(await text.inputValue(), '逆变器外壳有焦味')
})

journey('the list of devices, too, opens above a record that is being written', async (app) => {
  const { page } = app
  const text = page.locator('textarea')

  await app.login('owner')
  const system = worldOf(app, 'owner').alarms[0]?.device.system
  assert.ok(system)
  await app.open('EditDevOpsLog', { type: 'add' })
  await text.fill('逆变器外壳有焦味')
  await app.open('StationDetail', { stationId: system.station.id, activeTab: 'run', systemId: system.id })
  await page.getByRole('link', { name: '设备状态' }).last().click()
  await page.getByText(/^SN：/).first().waitFor()
  await back(app)
  await page.getByRole('link', { name: '设备状态' }).last().waitFor()
  await back(app)
  assert.equal(await text.inputValue(), '逆变器外壳有焦味')
})

journey('an early warning is read, and becomes a task', async (app) => {
  const { page, simulator } = app

  await app.login('manager')
  const { world, account, stations } = worldOf(app, 'manager')
  const [newest] = world.notices.of(account, stations, 'warning')
  assert.ok(newest)
  const { id, incident } = newest.about
  // Nobody sees to it yet.
  for (const task of world.tasks.since(incident.start)) if (task.warningIds.includes(id)) world.tasks.delete(task.id)

  await app.open('EarlyWarningNotification')
  const notice = page.getByRole('link', { name: incident.system.station.name }).first()
  const dot = notice.locator('../..').getByLabel('未读')
  await dot.waitFor()
  await notice.click()
  await page.getByRole('button', { name: '说明' }).click()
  await page.getByText(/PR=实际发电量/).waitFor()
  await page.getByRole('button', { name: '我知道了' }).click()
  await page.getByRole('button', { name: '转为待办' }).last().click()
  await heard('the editor is open', () => simulator.tracked.at(-1)?.componentId === 'TodoEditorPage')
  assert.deepEqual(simulator.tracked.at(-1)?.param, {
    isWarning: true,
    warningId: id,
    stationId: incident.system.station.id,
    stationName: incident.system.station.name,
    occurTime: timeText(incident.start),
    warningTypeName: incident.name,
    editType: 'add',
    detailedSource: 30,
    taskSource: 20,
  })
  await back(app)
  await back(app)
  await dot.waitFor({ state: 'detached' })

  await app.open('EarlyWarningPage')
  await page.getByText(incident.system.station.name, { exact: true }).last().waitFor()
  await page.getByRole('tab', { name: '历史预警' }).click()
  await survivesOutage(app, 'EarlyWarningDetail', { alarmId: id })
})
