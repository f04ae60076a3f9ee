import { energyPair } from './energyPair'

test.each([
  ['both many', 123_456, 200_000, ['12.35', '20.00', '万kWh']],
  ['only one of them many', 80_000, 200_000, ['80000.00', '200000.00', 'kWh']],
  ['nothing known of the generation', undefined, 150_000, ['--', '15.00', '万kWh']],
  ['nothing known of the guarantee', 5000, null, ['5000.00', '--', 'kWh']],
  ['a text', '5000', Number.NaN, ['--', '--', 'kWh']],
])('%s', (_, actual, guaranteed, expected) => {
  expect(Object.values(energyPair(actual, guaranteed))).toEqual(expected)
})
