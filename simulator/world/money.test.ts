import { monthOfYesterday, spanAgo, spanAround, untilYesterday } from './calendar'
import { DAY } from './clock'
import { gatesOf, REQUIRED_POWER_FACTOR } from './gates'
import { analysedSystems } from './health'
import { peakOf } from './peaks'
import { monthPriceTemplate } from './prices'
import { monthlyReport } from './reports'
import { amountOf, capitals, pvStatement, storageStatement } from './statements'
import { World } from './world'

const now = '2026-06-16T11:00+08:00'
const world = new World({ now })
const { energy, clock, stations, bills, gates, health, cleanings, costs, assessment } = world
const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)

test('a statement adds up to the cent, from the readings to the amount, at the prices of the month', () => {
  for (const { system, month } of bills.lately(stations, 3)) {
    const accounts =
      system.type === 'Ess_Station'
        ? [storageStatement(energy, system, month).charge, storageStatement(energy, system, month).discharge]
        : [pvStatement(energy, system, month)]
    for (const { rows, meters, energy: counted, amount } of accounts) {
      const { own } = monthPriceTemplate(system, month)
      for (const row of rows.filter(({ energy }) => energy > 0)) {
        expect(row.price).toBe(own.find(({ period }) => period === row.period)?.price)
        expect(Math.abs(row.amount - row.price * row.energy)).toBeLessThan(0.0051)
      }
      const readings = meters.flatMap(({ multiplier, rows }) =>
        rows.map(({ previous, current }) => multiplier * (current - previous)),
      )
      expect(sum(readings)).toBeCloseTo(counted, 2)
      expect(sum(rows.map((row) => row.amount))).toBeCloseTo(amount, 4)
    }
    if (system.type === 'DistributedPV')
      expect(
        Math.abs(amountOf(energy, { system, month }) - energy.read('selfUseProfit', [system], month)),
      ).toBeLessThan(0.1)
  }
})

test.each([
  [0, '零元整'],
  [0.05, '伍分'],
  [10.5, '壹拾元伍角整'],
  [1200.05, '壹仟贰佰元零伍分'],
  [12345.67, '壹万贰仟叁佰肆拾伍元陆角柒分'],
  [100003, '壹拾万零叁元整'],
  [10203040, '壹仟零贰拾万叁仟零肆拾元整'],
  [200000010, '贰亿零壹拾元整'],
])('%d is written %s', (amount, text) => expect(capitals(amount)).toBe(text))

test('a bill waits for one party after the other and is then to be paid', () => {
  const acting = new World({ now })
  const bill = () => acting.bills.find(acting.stations, id)
  const id = acting.bills.of(acting.stations, 1).find(({ stage }) => stage === 'maintainer')?.id ?? ''
  for (const stage of ['maintainer', 'investor', 'customer']) {
    const present = bill()
    expect(present?.stage).toBe(stage)
    if (present) acting.bills.approve(present)
  }
  const tomorrow = jest.spyOn(acting.clock, 'now').mockReturnValue(clock.now() + 1.1 * DAY)
  expect(bill()?.stage).toBe('unpaid')
  tomorrow.mockRestore()
  expect(new Set(acting.bills.lately(acting.stations).map(({ stage }) => stage)).size).toBe(7)
})

test('what follows from the month shows every case that screens know', () => {
  const { risk, safe, unknown } = gates.groups(stations)
  expect(new Set([...risk, ...safe, ...unknown]).size).toBe(stations.length)
  expect(Math.min(risk.length, safe.length, unknown.length)).toBeGreaterThan(0)
  expect(new Set(stations.map((station) => gatesOf(station).length))).toEqual(new Set([0, 1, 2, 3, 5]))
  for (const station of risk) expect(gates.worst(station)?.powerFactor).toBeLessThan(REQUIRED_POWER_FACTOR)
  const found = stations.flatMap(analysedSystems).map((system) => health.of(system).status)
  expect(new Set(found)).toEqual(new Set(['unableAnalyze', 'inefficient', 'good', 'excellent']))
  const codes = stations.flatMap((station) => cleanings.adviceFor(station)?.code ?? [])
  expect(new Set(codes)).toEqual(new Set(['near_clean', 'recent_clean', 'pass_clean']))
  const behind = assessment.systemsBehind(stations).length
  expect(behind).toBeGreaterThan(0)
  expect(behind).toBeLessThan(stations.length)
  const beganToday = stations.flatMap(({ systems }) => systems).map((system) => ({ ...system, since: clock.now() }))
  expect(assessment.progress(beganToday).elapsedDays).toBe(0)
})

test('the sun lowers the highest demand of sites, and one has told no price for it', () => {
  const peaks = stations.flatMap((station) => peakOf(energy, station, spanAgo(clock, 'month', 1)) ?? [])
  for (const { rate } of peaks) {
    expect(rate).toBeGreaterThan(0)
    expect(rate).toBeLessThan(0.6)
  }
  expect(peaks.some(({ saved }) => saved === undefined)).toBe(true)
})

test('saved costs change the return of a station', () => {
  const station = stations.find((one) => !costs.of(one))
  if (!station) throw new Error('Some stations have no costs')
  expect(costs.returnOf(station).rate).toBeUndefined()
  const profit = energy.tag('profitTotalTenant', station.systems, untilYesterday(clock))
  costs.save(station, { construction: profit, maintenance: profit / 2, financing: profit / 2 })
  expect(costs.returnOf(station).rate).toBeCloseTo(0.5, 6)
})

test('a monthly report is the sum of its stations', () => {
  const month = spanAgo(clock, 'month', 1)
  const report = monthlyReport(world, stations, month)
  const profits = stations.map((station) => monthlyReport(world, [station], month).profit)
  expect(sum(profits)).toBeCloseTo(report.profit, 3)
  expect(report.bestByHours.map(({ place }) => place)).toEqual([1, 2, 3])
})

test.each(['2026-01-01T00:05+08:00', '2026-02-01T09:00+08:00', '2026-03-02T09:00+08:00', '2028-02-29T12:00+08:00'])(
  'the world holds at %s',
  (moment) => {
    const { assessment, gates, health, cleanings, clock, stations, bills } = new World({ now: moment })
    const { risk, safe } = gates.groups(stations)
    expect(risk.length).toBeLessThan(safe.length)
    expect(monthOfYesterday(clock).from).toBe(spanAround(clock.today() - 1, 'month').from)
    expect(bills.lately(stations).length).toBeGreaterThan(stations.length)
    for (const station of stations) {
      const numbers = station.systems.flatMap((system) => [
        ...Object.values(assessment.progress([system])),
        ...Object.values(assessment.progress([system], assessment.periodOf(system))),
        health.of(system).lowerLimit,
      ])
      const advice = cleanings.adviceFor(station)
      expect([...numbers, advice?.nextCost ?? 0, advice?.next ?? 0].every(Number.isFinite)).toBe(true)
    }
  },
)
