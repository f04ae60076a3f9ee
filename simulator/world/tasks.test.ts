import { taskStatus } from '../../src/utils/codes/taskStatus'
import { DAY, HOUR } from './clock'
import { allDevicesOf } from './devices'
import { devicesAt } from './tasks'
import { World } from './world'

test('everybody who works at stations meets waiting and working tasks of others, for others and of his own', () => {
  for (const now of ['2026-06-16T11:00+08:00', '2026-06-18T08:05+08:00', '2026-12-24T23:50+08:00']) {
    const world = new World({ now })
    for (const { account, stations } of world.staff) {
      const tasks = world.tasks.of(stations, world.clock.now() - 30 * DAY)
      const roles = tasks.map(({ status, initiateUserId, processUserId }) => {
        const isWaiting = status === taskStatus.pending || status === taskStatus.overdueNotReceived
        const state = status === taskStatus.completed ? 'done' : isWaiting ? 'waiting' : 'working'
        const [asks, does] = [initiateUserId === account.id, processUserId === account.id]
        return `${state} ${asks && does ? 'both' : asks ? 'asks' : does ? 'does' : 'watches'}`
      })
      const wanted = ['asks', 'does', 'both'].flatMap((role) => [`waiting ${role}`, `working ${role}`])
      expect(roles).toEqual(expect.arrayContaining([...wanted, 'done watches']))
    }
  }
})

test('an alarm becomes a task; who is to do it receives and completes it, and the trouble is over', () => {
  const world = new World({ now: '2026-06-16T11:00+08:00' })
  const { alarms, tasks, people, incidents, stations } = world
  const [asks, does] = [people.byId('1001'), people.byId('1002')]
  const [incident] = incidents.open().filter((open) => tasks.isTaken(open))
  if (!asks || !does || !incident) throw new Error('Something is always open, and somebody to see to it')
  const open = () => incidents.open().map(({ id }) => id)

  // The task that is there already goes, and gives the alarm back.
  const first = tasks.of(stations, 0).find((task) => task.incidents[0]?.id === incident.id)
  tasks.delete(first?.id ?? '')
  expect(tasks.isTaken(incident)).toBe(false)

  const form = { taskType: 10, importanceLevel: 40, plannedCompletionTimeType: 10, processUserId: does.id }
  const created = tasks.create(asks, incident.system, { ...form, alarmIds: [`${incident.id}-202606`] })
  const seen = () => tasks.find(created.id, stations) ?? created
  expect(tasks.isTaken(incident)).toBe(true)
  expect(alarms.find(incident.id, stations)?.isTask).toBe(true)
  expect(seen()).toMatchObject({ status: taskStatus.pending, due: created.created + 2 * HOUR })

  tasks.update(asks, seen(), { initiateRemark: '请带备件' })
  expect(seen()).toMatchObject({ status: taskStatus.pending, initiateRemark: '请带备件' })
  tasks.update(does, seen(), { initiateRemark: undefined })
  expect(seen()).toMatchObject({ status: taskStatus.processing, initiateRemark: '请带备件' })
  // He hands it on, and gets it back.
  tasks.update(does, seen(), { processUserId: asks.id })
  expect(seen().status).toBe(taskStatus.pending)
  tasks.update(asks, seen(), {})
  tasks.update(asks, seen(), { processUserId: does.id })
  tasks.update(does, seen(), {})
  expect(open()).toContain(incident.id)
  tasks.update(does, seen(), { processRemark: '已更换' })
  expect(seen()).toMatchObject({ status: taskStatus.completed, processRemark: '已更换' })
  expect(open()).not.toContain(incident.id)
})

test('finished tasks leave logs; a change keeps the pictures that it does not name', () => {
  const { logs, staff, stations } = new World({ now: '2026-06-16T11:00+08:00' })
  for (const { account } of staff) expect(logs.of(stations).some(({ creator }) => creator === account.name)).toBe(true)
  const [log] = logs.of(stations)
  if (!log) throw new Error('There are always logs')
  const pictures = log.pictureKeyList
  expect(logs.change(log, { maintainDesc: '已复查' }, ['new.png']).pictureKeyList).toEqual([...pictures, 'new.png'])
  const seen = () => logs.of(stations).filter(({ id }) => id === log.id)
  expect(seen()).toMatchObject([{ maintainDesc: '已复查' }])
  expect(logs.change(seen()[0] ?? log, { pictureKeyList: [] }).pictureKeyList).toEqual([])
  logs.delete(log.id)
  expect(seen()).toEqual([])
})

test('a task is about all devices that were chosen for it, also those that only measure', () => {
  const { tasks, people, stations } = new World({ now: '2026-06-16T11:00+08:00' })
  const [asks, system] = [people.byId('1001'), stations[0]?.systems[0]]
  if (!asks || !system) throw new Error('There is somebody, and a station')
  const chosen = allDevicesOf(system)
  const task = tasks.create(asks, system, { taskType: 30, deviceIds: chosen.map(({ id }) => id) })
  expect(devicesAt(task)).toEqual(chosen)
})
