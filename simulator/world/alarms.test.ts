/*
 * Checks alarms, their incidents and tasks, and the notices about them, against a whole simulated
 * world instead of mocks. Each test builds its own world at the same fixed moment, so the data
 * repeats and changes in one test do not reach another. State is read through small functions that
 * query the world afresh, which lets the same question be asked before and after a change.
 */
import { taskStatus } from '../../src/utils/codes/taskStatus'
import { World } from './world'

const worldNow = () => new World({ now: '2026-06-16T11:00+08:00' })

const account = ({ people }: World, phone: string) => people.byPhone(phone) ?? people.register(phone)
const OWNER = '13800000001'

test('on the day of the journeys there is an alarm of every level, and of every kind some are over or tasks', () => {
  const { alarms, stations, warnings } = worldNow()
  const all = alarms.since(stations)
  const current = all.filter(({ end }) => end === undefined)
  // Sets are compared, so only the presence of each level matters, not the order or number of
  // alarms.
  expect(new Set(current.map(({ level }) => level))).toEqual(new Set([0, 1, 2, 3]))
  expect(new Set(current.map(({ isTask }) => isTask))).toEqual(new Set([true, false]))
  expect(new Set(all.map(({ id }) => id)).size).toBe(all.length)
  expect(all.filter(({ cause, solution }) => !cause || !solution)).toEqual([])
  expect(new Set(warnings.since(stations, 0).map(({ end }) => end === undefined))).toEqual(new Set([true, false]))

  // A hyphen marks the alarm of a second or later device; the first device's alarm bears the bare
  // incident id.
  const [alarm] = all.filter(({ id }) => id.includes('-'))
  // The second form ends in a month. Find cuts off those six digits, so "X-1-202606" becomes
  // "X-1", the device at index 1.
  for (const id of [alarm?.id, `${alarm?.id}-202606`])
    expect(alarms.find(String(id), stations)?.device.id).toBe(alarm?.device.id)
  // An alarm is found only through the stations passed in, so an empty list hides even a valid id.
  expect(alarms.find(String(alarm?.id), [])).toBeUndefined()
})

test('a relieved alarm frees its device, and the last of an incident ends it with its task', () => {
  const { alarms, incidents, condition, stations, tasks } = worldNow()
  // With one device the first relief would end the incident, and the state in between could not be
  // seen.
  const incident = incidents.open().find((open) => open.devices.length > 1 && tasks.isTaken(open))
  if (!incident) throw new Error('No incident has several devices and a task')
  const own = () => alarms.since(stations).filter((alarm) => alarm.incident.id === incident.id)
  const suffering = () => own().filter(({ device }) => condition.deviceStatus()(device).incidents.length > 0).length
  const task = () => tasks.since(0).find(({ incidents: [first] }) => first?.id === incident.id)
  const [first, ...others] = own()
  expect(suffering()).toBe(incident.devices.length)

  // The flatMap turns a missing first alarm into an empty list, which satisfies the types.
  alarms.relieve(
    [first].flatMap((alarm) => alarm ?? []),
    '已更换',
  )
  expect(suffering()).toBe(incident.devices.length - 1)
  // Alarms keep the order of the incident's devices, so the relieved one still comes first.
  expect(own().map(({ remark }) => remark)).toEqual(['已更换', ...others.map(() => undefined)])
  expect(task()?.status).not.toBe(taskStatus.completed)

  alarms.relieve(others, '批量解除')
  expect(incidents.open().map(({ id }) => id)).not.toContain(incident.id)
  // The later remark went only to the other alarms and must not replace this one.
  expect(own()[0]?.remark).toBe('已更换')
  expect(task()?.status).toBe(taskStatus.completed)
})

test('notices are unread until their user reads them, one by one or all of a kind', () => {
  const world = worldNow()
  const { notices, stations } = world
  const [owner, manager] = [account(world, OWNER), account(world, '13800000013')]
  const unread = (user = owner) => notices.of(user, stations, 'alarm').filter(({ isUnread }) => isUnread)
  for (const category of ['alarm', 'deviceAlarm', 'warning', 'todo', 'system'] as const) {
    expect(notices.of(owner, stations, category).length).toBeGreaterThan(0)
    expect(notices.of(manager, stations, category).some(({ isUnread }) => isUnread)).toBe(true)
  }
  const [newest, ...others] = unread()
  notices.markRead(owner, String(newest?.id))
  expect(unread()).toEqual(others)
  notices.clear(owner, 'alarm')
  expect(unread()).toEqual([])
  // Reading and clearing count per user: the manager still has the one the owner read and all
  // those cleared.
  expect(unread(manager)).toHaveLength(others.length + 1)
})
