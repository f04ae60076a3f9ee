import { archiveLines } from './archiveLines'

const values = (station: object) =>
  archiveLines({ stationId: '1', stationName: 'A', ...station }).map(([, value]) => value)

test('a station card says what is known and marks what is not', () => {
  expect(
    values({ powerCapacity: 12500, address: '苏州', electricitySalesType: '全额上网', productionTime: '2023-05-10' }),
  ).toEqual(['12.5kW', '苏州', '全额上网', '2023/05/10'])
  expect(values({ powerCapacity: 0, address: '' })).toEqual(['--', '--', '--', '--'])
})
