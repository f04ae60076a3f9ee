import { monthOfYesterday, spanAgo, untilYesterday, wholeSpans } from './calendar'
import { DAY, timeText } from './clock'
import type { Meter } from './energy'
import { periods } from './tariffs'
import { World } from './world'

const world = new World({ now: '2026-06-16T11:00+08:00' })
const { energy, clock, stations } = world
const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)

test('the five tariff periods add up to the whole, for each system and each kind of energy and money', () => {
  const meters: Meter[] = [
    'selfUse',
    'fedIn',
    'selfUseProfit',
    'fedInProfit',
    'charge',
    'dischargeProfit',
    'consumption',
  ]
  const spans = [spanAgo(clock, 'day'), spanAgo(clock, 'month', 1), spanAgo(clock, 'year', 1), untilYesterday(clock)]
  for (const system of stations.flatMap((station) => station.systems))
    for (const meter of meters)
      for (const span of spans) {
        const parts = periods.map((period) => energy.read(meter, [system], span, period))
        expect(Math.min(...parts)).toBeGreaterThan(-1e-6)
        expect(sum(parts)).toBeCloseTo(energy.read(meter, [system], span), 3)
      }
})

test('no site takes less than nothing from the grid, on no day and in no period', () => {
  for (const { systems } of stations)
    for (let ago = 1; ago <= 60; ago++)
      for (const tag of ['ep', 'epValley', 'epDeep'])
        expect(energy.stationTag(tag, systems, spanAgo(clock, 'day', ago))).toBeGreaterThan(-1e-6)
})

test.each([
  ['2026-06-16T11:00+08:00', 'month', '2026-04-20', ['2026-04-01', '2026-05-01', '2026-06-01'], 15],
  ['2026-01-01T09:00+08:00', 'month', '2025-12-30', ['2025-12-01'], 31],
  ['2026-01-01T09:00+08:00', 'year', '2024-02-03', ['2024-01-01', '2025-01-01'], 365],
  ['2026-03-02T00:10+08:00', 'month', '2026-02-11', ['2026-02-01', '2026-03-01'], 1],
] as const)('on %s a curve by %s from %s holds whole spans up to yesterday', (now, kind, from, starts, lastDays) => {
  const { clock } = new World({ now, stations: 1 })
  const spans = wholeSpans(clock, kind, { from: Date.parse(`${from}T15:00+08:00`), to: clock.now() })
  expect(spans.map((span) => timeText(span.from).slice(0, 10))).toEqual(starts)
  const last = spans.at(-1)
  expect(last && (last.to - last.from) / DAY).toBe(lastDays)
  if (kind === 'month') expect(last).toEqual(monthOfYesterday(clock))
})
