import { countsIn, firstType } from './stationView'

const answer = (...abnormalCounts: [type: string, count: number][]) =>
  ({
    abnormalStatusStatistics: abnormalCounts.map(([abnormalType, abnormalCount]) => ({ abnormalType, abnormalCount })),
  }) as never

test.each([
  ['the first kind of trouble before anything is known', undefined, 'safetyHazard'],
  [
    'the first kind that any station has',
    answer(['communicationFailure', 5], ['powerGenerationFault', 3]),
    'powerGenerationFault',
  ],
  ['nothing where no station is in trouble', answer(['safetyHazard', 0]), undefined],
  ['the first kind when the answer tells no counts', { dataList: [] }, 'safetyHazard'],
])('shows %s', (_, data, expected) => {
  expect(firstType(countsIn(data))).toBe(expected)
})
