import { isPaidBack, obstacleOf, progressOf } from './payback'

const station = {
  stationId: '10001',
  isAllSystemInService: true,
  totalCost: 500_000,
  investRewardsRate: 0.42,
  estimatedPaybackYears: 6,
  remainingPaybackYears: 3.5,
}

test.each([
  ['nothing', {}, undefined],
  ['a building site without costs', { isAllSystemInService: false, totalCost: null }, 'construction'],
  ['missing costs', { totalCost: undefined, investRewardsRate: null }, 'noCosts'],
  ['a rate below 0', { investRewardsRate: -0.1 }, 'unclear'],
  ['no rate', { investRewardsRate: null }, 'unclear'],
  ['years that the platform could not compute', { estimatedPaybackYears: -1 }, 'unclear'],
  ['no years to go', { remainingPaybackYears: null }, 'unclear'],
  ['no years in all', { estimatedPaybackYears: undefined }, undefined],
])('%s keeps the return from being told, or not', (_, change, obstacle) => {
  expect(obstacleOf({ ...station, ...change })).toBe(obstacle)
})

test('a station has paid for itself from a rate of 1, and its progress is told with its years', () => {
  expect([0.9999, 1, 1.5].map((investRewardsRate) => isPaidBack({ ...station, investRewardsRate }))).toEqual([
    false,
    true,
    true,
  ])
  expect(progressOf(station)).toBe(42)
  expect(progressOf({ ...station, estimatedPaybackYears: null })).toBe(42)
  expect(progressOf({ ...station, estimatedPaybackYears: undefined })).toBeUndefined()
})
