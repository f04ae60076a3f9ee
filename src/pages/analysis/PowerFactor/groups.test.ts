import { type GroupKey, stationsIn } from './groups'

const overview = { riskCount: { stationIdList: [4, 2] }, noPfCount: { stationIdList: [7] } }

test.each<[string, readonly GroupKey[], typeof overview | undefined, number[] | null | undefined]>([
  ['no group means all stations', [], overview, null],
  ['no group needs no answer', [], undefined, null],
  ['a group waits for the answer of its month', ['riskCount'], undefined, undefined],
  ['groups keep the order of their tiles', ['noPfCount', 'riskCount'], overview, [4, 2, 7]],
  ['a group without stations is not all of them', ['noRiskCount'], overview, []],
])('%s', (_rule, chosen, answer, stations) => {
  expect(stationsIn(answer, chosen)).toEqual(stations)
})
