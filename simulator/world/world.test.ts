import { taskStatus } from '../../src/utils/codes/taskStatus'
import { lastSpans, spanAgo, untilNow } from './calendar'
import { DAY, dayOf, HOUR, startOf, timeText } from './clock'
import { deviceStatus } from './condition'
import { deviceCount } from './devices'
import { World } from './world'

const now = '2026-06-17T13:20:00+08:00'
// The sun goes on while figures are compared.
jest.useFakeTimers()
const world = new World({ now })
const systems = world.stations.flatMap((station) => station.systems)
const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)

test('the same seed and time make the same world, another seed another', () => {
  const names = ({ stations }: World) => stations.map(({ name, address }) => name + address)
  const again = new World({ now })
  expect(names(again)).toEqual(names(world))
  expect(again.energy.tag('profitTotalTenant', again.stations[3]?.systems ?? [], spanAgo(again.clock, 'year', 1))).toBe(
    world.energy.tag('profitTotalTenant', world.stations[3]?.systems ?? [], spanAgo(world.clock, 'year', 1)),
  )
  expect(names(new World({ now, seed: 2 }))).not.toEqual(names(world))
  expect(new Set(new World({ now, stations: 3000 }).stations.map(({ name }) => name)).size).toBe(3000)
})

test.each(['generation', 'selfUseProfit', 'discharge', 'chargeCost'] as const)(
  '%s: a month is the sum of its days, a day of its hours, the tenant of its systems',
  (meter) => {
    const read = (span: { from: number; to: number }, of = systems) => world.energy.read(meter, of, span)
    const month = spanAgo(world.clock, 'month', 1)
    const days = Array.from({ length: Math.round((month.to - month.from) / DAY) }, (_, day) => {
      return { from: month.from + day * DAY, to: month.from + (day + 1) * DAY }
    })
    expect(days).toHaveLength(31)
    expect(sum(days.map((day) => read(day)))).toBeCloseTo(read(month), 3)
    const [day = month] = days
    const hours = Array.from({ length: 24 }, (_, hour) => ({
      from: day.from + hour * HOUR,
      to: day.from + (hour + 1) * HOUR,
    }))
    expect(sum(hours.map((hour) => read(hour)))).toBeCloseTo(read(day), 3)
    expect(sum(systems.map((system) => read(month, [system])))).toBeCloseTo(read(month), 3)
    expect(sum(lastSpans(world.clock, 'year', 10).map((year) => read(year)))).toBeCloseTo(
      read(untilNow(world.clock)),
      0,
    )
  },
)

test('curves follow the sun, and figures are such as real stations have', () => {
  const pv = systems.filter(({ type, since }) => type === 'DistributedPV' && since < world.clock.now() - 400 * DAY)
  const year = { from: world.clock.now() - 365 * DAY, to: world.clock.now() }
  const fullHours = world.energy.read('generation', pv, year) / sum(pv.map(({ capacity }) => capacity))
  expect(fullHours).toBeGreaterThan(850)
  expect(fullHours).toBeLessThan(1250)
  const midnight = startOf(dayOf(world.clock.now()))
  for (const system of pv) {
    expect(world.energy.power(system, midnight + 3 * HOUR)).toBe(0)
    const noon = world.energy.power(system, midnight + 12 * HOUR)
    expect(noon).toBeGreaterThan(0)
    expect(noon).toBeLessThan(1000 * system.capacity)
  }
})

test('status, devices and tasks tell of the same incidents, until one of them is put right', () => {
  const acting = new World({ now })
  const [incident] = acting.incidents.open().filter(({ trouble }) => trouble === 'fault')
  if (!incident) throw new Error('There is always a fault')
  const { station } = incident.system
  const faults = () => acting.condition.countDevices([station]).get(deviceStatus.fault)
  expect(acting.condition.statusOf(acting.stations)(station)).toContain(3001)
  expect(faults()).toBeGreaterThan(0)
  expect(sum([...acting.condition.countDevices([station]).values()])).toBe(
    sum(station.systems.map((system) => deviceCount(system))),
  )

  for (const { id, system, trouble } of acting.incidents.open())
    if (system.station === station && trouble === 'fault') acting.incidents.end(id)
  expect(acting.condition.statusOf(acting.stations)(station)).not.toContain(3001)
  expect(faults()).toBe(0)
  const tasks = acting.tasks.since(0).filter(({ incidents }) => incidents.some(({ id }) => id === incident.id))
  expect(tasks.every(({ status }) => status === taskStatus.completed)).toBe(true)
})

test('the clock shows Chinese time and goes on', () => {
  expect(timeText(world.clock.now())).toMatch(/^2026-06-17 13:2\d:\d\d$/)
  expect(timeText(spanAgo(world.clock, 'month', 6).from)).toBe('2025-12-01 00:00:00')
})
