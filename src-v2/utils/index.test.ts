import * as utils from '@/utils'
import * as old from '.'

jest.mock('@/components/dialog/ModalHelper', () => ({}))

test('each workspace offers its own units and converters under the same names', () => {
  const read = ({ UNIT, powerConvert, unitConvert, number }: typeof utils | typeof old) => [
    UNIT.YUAN,
    powerConvert(-1500)[1],
    unitConvert.powerConvert(-1500)[1],
    unitConvert.unitConvert(5, 'W', { converts: [] }).value,
    number.s2n('5kW'),
  ]
  expect(read(utils)).toEqual(['元', 'kW', 'kW', 5, 5])
  expect(read(old)).toEqual(['CNY', 'W', 'W', 5, 5])
})
