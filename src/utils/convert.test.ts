import * as convert from './convert'
import { converters } from './converters'

type Name = keyof typeof convert
type Case = [name: Name, input: unknown[], answer: unknown]

const old = converters['2.0']

/** Calls a converter by its name, so that a whole table of them fits one test. */
function answer(from: Record<string, unknown>, name: Name, input: unknown[]) {
  const converter = from[name]
  if (typeof converter !== 'function') throw new Error(`${name} is no converter`)
  return converter(...input)
}

const cases: Case[] = [
  ['powerConvert', [999.994], ['999.99', 'W']],
  ['powerConvert', ['2500000 W'], ['2.50', 'MW']],
  ['powerConvert', [3.2e9, 1], ['3.2', 'GW']],
  ['powerConvert', [-0.001], ['0.00', 'W']],
  ['powerConvert', [-1500], ['-1.50', 'kW']],
  ['powerConvert', [false], ['--', 'W']],
  ['powerConvertKV', [1000], { value: '1.00', unit: 'kW' }],
  ['cnyConvert', [-12345], ['-1.23', '万元']],
  ['cnyConvert', [''], ['--', '元']],
  ['cnyConvertKV', [50000], { value: '5.00', unit: '万元' }],
  ['cnyTenConvert', [-200000], ['-200000.00', '元']],
  ['cnyTenConvert', [99999], ['99999.00', '元']],
  ['cnyTenConvert', [100000], ['10.00', '万元']],
  ['cnyTenConvertKV', [50000], { value: '50000.00', unit: '元' }],
  ['currencyConvert', [123456], ['12.35万', '元']],
  ['currencyConvert', [99999.5, 0], ['100000.00', '元']],
  ['currencyConvertKV', [null], { value: '--', unit: '元' }],
  ['convertPower', [1000], ['1.00', 'kW']],
  ['convertPower', [-1500], ['-1500.00', 'W']],
  ['convertMoney', [99999], ['99999.00', '']],
  ['convertMoney', [999999], ['100.00', '万']],
  ['convertMoney', [1e6], ['1.00', '百万']],
  ['convertMoney', [25e6], ['2.50', '千万']],
  ['convertMoney', [123456789], ['1.23', '亿']],
  ['convertGenerate', [123456789], ['12345.68', '万']],
  ['convertCurrency', [0], ['0.00', '元']],
  ['convertCurrency', [10000], ['1.00', '万元']],
  ['generateConvert', [9999.996], ['10000.00', 'kWh']],
  ['generateConvert', ['12.5kWh'], ['12.50', 'kWh']],
  ['generateConvert', [12345, 1], ['1.20', '万kWh']],
  ['generateConvert', [null], ['--', 'kWh']],
  ['generateTenConvert', [12345], ['12345.00', 'kWh']],
  ['essCapacityConvert', [1234567], ['1.23', 'GWh']],
  ['essCapacityConvert', [2000], ['2.00', 'MWh']],
  ['weightConvertKV', [1500], { value: '1.50', unit: '吨' }],
  ['weightConvert', [undefined], ['--', '千克']],
  ['carbonEmissionConvert', [99999], ['99999.00', '吨']],
  ['carbonEmissionConvert', [250000], ['25.00', '万tCO2e']],
  ['carbonEmissionConvert', [null], ['--', 'tCO2e']],
  ['coalSavingConvert', [100000], ['10.00', '万吨']],
  ['equivalentTreePlantingConvert', [1234.5], ['1235', '棵']],
  ['equivalentTreePlantingConvert', [123456], ['12.35', '万棵']],
  ['convertComplexPower', [1600], ['1.60', 'MVA']],
  ['temperatureConvert', [-3.25], ['-3.3']],
  ['temperatureConvert', ['–'], ['--']],

  ['unitConvertPower', [1e9], { value: '1.00', unit: 'GW' }],
  ['unitConvertActivePower', ['无'], { value: '--', unit: 'W' }],
  ['unitConvertReactivePower', [-2000], { value: '-2.00', unit: 'kVar' }],
  ['unitConvertGenerate', [123456], { value: '12.35', unit: '万kWh' }],
  ['unitConvertGenerate', [250000000], { value: '2.50', unit: '亿kWh' }],
  ['unitConvertGenerate', [null], { value: '0.00', unit: 'kWh' }],
  ['unitConvertGenerate', [undefined], { value: '--', unit: 'kWh' }],
  ['unitConvertCapacity', ['2000'], { value: '2.00', unit: 'MWh' }],
  ['unitConvertIncome', [9999.99], { value: '9999.99', unit: '元' }],
  ['unitConvertSingleIncome', [15000], { value: '1.5', unit: '万元' }],
  ['unitConvertAmount', [123456], { value: 12.3456, unit: '万' }],
  ['unitConvertAmount', [null], { value: '--', unit: '' }],
  ['unitConvertCO2', [1500], { value: '1.50', unit: '千吨' }],
  ['unitConvertCO2', [2500000], { value: '2.50', unit: '百万吨' }],
  ['unitConvertPercentage', [1500], { value: '1500.00', unit: '%' }],
  ['unitConvertVoltage', [0.5], { value: '500.00', unit: 'mV' }],
  ['unitConvert', [5, 'W', { converts: [{ value: 1000, unit: 'kW', force: true }] }], { value: 0.005, unit: 'kW' }],
  [
    'unitConvert',
    [5000, 'W', { retain: 0.1, converts: [{ value: 1000, unit: 'kW', condition: 1e4 }] }],
    { value: '5000', unit: 'W' },
  ],

  ['valueFixedConvert', [null], '--'],
  ['valueFixedConvert', ['NaN'], '--'],
  ['valueFixedConvert', [1.255, 1], '1.3'],
  ['valueFixedConvert', ['晴'], '晴'],
  ['valueConvert', [null], null],
  ['valueConvert', [Number.NaN], '--'],
  ['valueConvert', [0], 0],
  ['nullValueConvert', ['12'], 0],
  ['nullValueConvert', [12], 12],
  ['emptyConvert', [0], 0],
  ['emptyConvert', [''], '--'],
  ['emptyConvert', [null, '无'], '无'],
  ['valueNumberConvert', ['--'], 0],
  ['valueNumberConvert', ['3.5kW'], 3.5],
  ['fixed', [null], '--'],
  ['fixed', [''], '0.00'],
  ['fixed', [' 12 ', 1], '12.0'],
  ['fixed', ['12kW', 1, '无'], '无'],
  ['percentConvert', ['100'], '100'],
  ['percentConvert', [99.999], '100.00'],
  ['percentConvert', [undefined], '0.00'],
  ['percentConvert', ['--'], '--'],
  ['rateConvert', [0.285], { value: '28.5', unit: '%' }],
  ['rateConvert', ['28.5'], { value: '28.5', unit: '%' }],
  ['rateConvert', [null], { value: '--', unit: '%' }],
  ['toFixedWithoutRounding', [113.9876549, 6], '113.987654'],
  ['toFixedWithoutRounding', [66.878616, 6], '66.878616'],

  ['convertMinutesToDHM', [1501.5], { days: 1, hours: 1, minutes: 1.5 }],
  ['convertMinutesToDHM', [-1], {}],
  ['timeFormat', [1440], '1天0小时'],
  ['timeFormat', [59], '59分钟'],
  ['timeFormat', [-5], ''],
  ['timeFormatNew', [59], '0天0时59分'],
  ['timeFormatNew', [null], '0天0时0分'],
  ['briefDuration', [1501 * 60_000], '1天1小时1分钟'],
  ['briefDuration', ['3600000'], '1小时'],
  ['briefDuration', [(31 * 24 + 2) * 3_600_000], '31天2小时'],
  ['briefDuration', [40_000], ''],
  ['briefDuration', [null], ''],
  ['lastedFor', [0], '0天0时0分'],
  ['lastedFor', [61], '0天0时2分'],
  ['lastedFor', [90_000], '1天1时0分'],
  ['lastedFor', [-30], '0天0时0分'],
  ['lastedFor', [undefined], '--'],
  ['convertSeconds', [90061], '1天1小时1分1秒'],
  ['convertSeconds', [undefined], '0天0小时0分0秒'],
]

test.each(cases)('%s of %j is %j', (name, input, expected) => {
  expect(answer(convert, name, input)).toEqual(expected)
})

test.each<Case>([
  ['powerConvert', [-1500], ['-1500.00', 'W']],
  ['powerConvert', [-0.001], ['-0.00', 'W']],
  ['powerConvert', [1500], ['1.50', 'kW']],
  ['carbonEmissionConvert', [1500], ['1500.00', 'tCO2e']],
  ['unitConvertGenerate', [250000000], { value: '25000.00', unit: '万kWh' }],
  ['cnyConvert', [-12345], ['-1.23', '万元']],
])('in the older workspace %s of %j is %j', (name, input, expected) => {
  expect(answer(old, name, input)).toEqual(expected)
})

test.each([
  [1.005, 2, '1.01'],
  [1.2, 3, '1.200'],
  [2.5, 0, '3'],
  [5, 2, '5.00'],
  [9.996, 2, '10.00'],
  [-1.005, 2, '-1.01'],
  [0.1, 20, '0.10000000000000000000'],
  [4e-7, 2, '0.00'],
  [1e21, 2, '1e+21'],
])('%d with %d digits, rounded as written, is %s', (value, digits, expected) => {
  expect(convert.toFixed.call(value, digits)).toBe(expected)
})

test('more than 20 digits are refused', () => {
  expect(() => convert.toFixed.call(1, 21)).toThrow(
    new RangeError('toFixed() digits argument must be between 0 and 20'),
  )
})

describe('the axis of a chart', () => {
  const power = { originUnit: 'W', changedUnit: 'kW', carry: 3 }

  test.each([
    [[10], [20, 0]],
    [[11], [4, 1]],
    [
      [3, -12345],
      [26, 4],
    ],
    [[], [0, 0]],
  ])('of %j is bounded by %j', (values, bound) => {
    expect(convert.getMaxAndCmp(values)).toEqual(bound)
  })

  test('negative figures do not widen it in the older workspace', () => {
    expect(old.getMaxAndCmp([3, -12345])).toEqual([6, 0])
  })

  test.each([
    [[12345], { max: 15, interval: 3, unit: 'kW' }, ['12.35']],
    [[5000, null], { max: 5000, interval: 1000, unit: 'W' }, [5000, null]],
    [['20000', '--', null], { max: 20, interval: 4, unit: 'kW' }, ['20.00', '--', '--']],
    [[0.35], { max: 1, interval: 0.2, unit: 'W' }, [0.35]],
    [['--'], { max: 10, interval: 2, unit: 'W' }, ['--']],
  ])('one series %j', (originData, axis, shown) => {
    const { dataArr, ...rest } = convert.getYAxisValueObj({ originData, ...power })
    expect(rest).toEqual(axis)
    expect(dataArr.map(({ value }) => value)).toEqual(shown)
  })

  test('is shared by several series', () => {
    const originDatas = [
      { name: '发电', originDataArr: [123456] },
      { name: '用电', originDataArr: [5000] },
    ]
    const { datas, ...axis } = convert.getYAxisValueArr({
      originDatas,
      originUnit: 'kWh',
      changedUnit: '万kWh',
      carry: 4,
    })
    expect(axis).toEqual({ max: 15, interval: 3, unit: '万kWh' })
    expect(datas.map(({ name, dataArr }) => [name, dataArr[0]?.value])).toEqual([
      ['发电', '12.35'],
      ['用电', '0.50'],
    ])
  })

  test.each([
    [[], 'power', { max: 10, unit: 'W', times: 1 }],
    [[1, null], 'power', { max: 1, unit: 'W', times: 1 }],
    [[1234567], 'power', { max: 1300000, unit: 'MW', times: 1e6 }],
    [[10000], 'generate', { max: 10000, unit: 'kWh', times: 1 }],
    [[12001], 'profit', { max: 13000, unit: '万CNY', times: 1e4 }],
  ] as const)('for %j of %s ends at a round number', (values, kind, axis) => {
    expect(convert.chartAxis(values, kind)).toEqual(axis)
  })
})
