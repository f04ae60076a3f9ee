import { stationVerdicts, systemVerdicts, verdictOn } from '../InefficientPowerGenerationDetail/verdicts'
import { conditionsOf, narrow } from '../StationEfficiencyDashboard/classes'
import { conditionsOf as listConditions, namesOf } from '../StationEfficiencyList/query'
import { getOption } from '../StationEfficiencyTrendAnalysisFullscreen/getOption'
import { writeFigure, writeRatio } from './texts'

test.each([
  ['excellent', true, '运行健康度超过所在地市', '运行效率超过所在地市'],
  ['unAnalysis', true, '光伏系统近30天发电量有缺失', '场站运行时长少于30天'],
  ['unAnalysis', false, '暂无法分析健康度'],
  ['unableAnalyze', true, '暂无法分析健康度'],
  [undefined, true, '光伏系统近30天发电量有缺失', '场站运行时长少于30天'],
  [undefined, false, '暂无法分析健康度', '无法计算运行健康度'],
  ['existRunHealthyFlag', true, '暂无法分析健康度', '无法计算运行健康度'],
])('a site of class %s, short of days: %s', (status, isShort, ofSystem, ofStation = ofSystem) => {
  const reasonIn = (verdicts: typeof systemVerdicts) =>
    verdictOn(verdicts, status as never, isShort).lead.split('，')[0]
  expect([systemVerdicts, stationVerdicts].map(reasonIn)).toEqual([ofSystem, ofStation])
})

test('figures are written only where they are numbers', () => {
  expect([0.8523, 0.8, 0, '0.5', 'abc', null, undefined].map(writeRatio)).toEqual([
    '85.23',
    '80.00',
    '0.00',
    '50.00',
    '--',
    '--',
    '--',
  ])
  expect([0, '0', 12.3456, 'abc', undefined].map(writeFigure)).toEqual(['0.00', '0.00', '12.35', '--', '--'])
})

test('a list is narrowed by what is chosen, and by nothing else', () => {
  const byClass = narrow({}, { healthyStatus: ['excellent'] })
  const byBoth = narrow(narrow(byClass, { stationName: '无锡' }), { healthyStatus: ['excellent', 'inefficient'] })
  expect(conditionsOf(byBoth)).toEqual([
    { column: 'healthyStatus', matchType: 'In', matchValue: ['excellent', 'inefficient'] },
    { column: 'stationName', matchType: 'Like', matchValue: '无锡' },
  ])
  expect(conditionsOf(narrow(narrow(byBoth, { stationName: '' }), { healthyStatus: [] }))).toEqual([])
  const chosen = [{ key: 'status', value: ['inefficient', 'excellent'] }]
  expect(listConditions(chosen)).toEqual([
    { column: 'status', matchType: 'In', matchValue: ['inefficient', 'excellent'] },
  ])
  expect(namesOf(chosen)).toBe('需关注、优秀')
  expect(namesOf([])).toBe('')
})

describe('the weeks', () => {
  const draw = (energies: (number | null)[], carry: number) => {
    const option = getOption({ weeks: energies.map((e) => ({ weekDates: '05/11-05/17', e, pr: 0.82 })), carry })
    const [axis] = option.yAxis
    return {
      name: axis?.name,
      max: axis?.max,
      interval: axis?.interval,
      bars: option.series[0]?.data.map(({ value }) => value),
    }
  }

  test.each([
    [[9800, 0, null], 3, { name: 'kWh', max: 10_000, interval: 2000, bars: [9800, 0, '--'] }],
    [[12_345, 500], 3, { name: 'MWh', max: 15, interval: 3, bars: [12.35, 0.5] }],
    [[12_345], Number.POSITIVE_INFINITY, { name: 'kWh', max: 13_000, interval: 2600, bars: [12_345] }],
  ])('of %j kWh are counted together with their axis', (energies, carry, drawn) => {
    expect(draw(energies, carry)).toEqual(drawn)
  })
})
