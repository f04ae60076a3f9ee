import { converters } from '@/utils/converters'
import { inverterRows } from './paramCells'
import { statusFacts } from './statusFacts'

test.each([
  [
    'a running inverter',
    'inverter',
    [1000, 36000, 1000, 2002],
    1500,
    '运行持续 1天1时0分, 健康度 低效, 运行状态 运行, 通讯状态 在线',
  ],
  [
    'one of limited power',
    'inverter',
    [1000, 36080, 1000, undefined],
    0,
    '运行持续 0天0时0分, 健康度 --, 运行状态 限功率运行, 通讯状态 在线',
  ],
  [
    'one that stands by',
    'inverter',
    [1001, 24000, 1000, 2000],
    null,
    '待机持续 0天0时0分, 运行状态 待机, 通讯状态 在线',
  ],
  ['a tester', 'environmental', [1005, 36000, 1005, 2000], 61, '离线持续 0天1时1分, 通讯状态 离线'],
  ['a device of which nothing is known', 'inverter', [], undefined, '通讯状态 --'],
])('%s tells of itself what says something', (_what, kind, codes, faultDuration, told) => {
  const [statisticStatus, runningStatus, communicateStatus, healthStatus] = codes
  const deviceStatusInfo = { statisticStatus, runningStatus, communicateStatus, healthStatus }
  const facts = statusFacts(kind, { deviceStatusInfo, faultDuration })
  expect(facts.map(({ name, value }) => `${name} ${value}`).join(', ')).toBe(told)
})

test('a phase without a figure does not hide the others; "2.0" tells the frequency by phase', () => {
  const device = { acVoltages: [230.1, null, 229.8], displayAcFrequency: 50.004, acFrequencies: [50, 50, 50] }
  const read = (workspace: '3.0' | '2.0') =>
    inverterRows(device, converters[workspace], workspace === '2.0')
      .flat()
      .map(({ desc, values }) => `${desc} ${values.join('/')}`)
  expect(read('3.0')).toEqual([
    '有功功率(W) --',
    '无功功率(Var) --',
    '内部温度(℃) --',
    '交流电压(V) 230.10/--/229.80',
    '交流频率(HZ) 50.00',
    '交流电流(A) --/--/--',
  ])
  expect(read('2.0')).toContain('交流频率(HZ) 50.00/50.00/50.00')
})
