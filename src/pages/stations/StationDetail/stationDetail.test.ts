import { converters } from '@/utils/converters'
import { getStatus } from './project/getStatus'
import { basicTagsOf, tagsOf } from './stationTags'
import { type StationDetailParams, type StationTab, tabToOpen } from './tabs'

const tabs = (...keys: string[]) => keys.map((key) => ({ key })) as StationTab[]

test.each<[string[], StationDetailParams, string | undefined]>([
  [['profit', 'run', 'efficiency'], {}, 'profit'],
  [['profit', 'run', 'efficiency'], { activeTab: 'efficiency' }, 'efficiency'],
  [['profit', 'run'], { activeTab: 'efficiency' }, 'profit'],
  [['run', 'efficiency'], {}, 'run'],
  [['profit', 'run'], { isOverviewProgress: true, activeTab: 'run' }, 'profit'],
  [['profit', 'run', 'project'], { isOverviewProgress: true, activeTab: 'run' }, 'project'],
  [[], {}, undefined],
])('of the tabs %j the params %j open %s', (keys, params, opened) => {
  expect(tabToOpen(tabs(...keys), params)).toBe(opened)
})

const { powerConvert } = converters['3.0']
const pv = { systemId: 1, systemType: 'DistributedPV' } as const
const storage = { systemId: 2, systemType: 'Ess_Station' } as const

test.each([
  [{ stationProvince: '江苏省' }, ['江苏省·']],
  [{ systemList: [storage, pv], pvFinishedPowerCapacity: 1.5e6 }, ['1.50MW', '--kWh']],
  [{ systemList: [pv], essRatedCapacity: 200, isQuality: true, isFinance: true }, ['--W', '智慧金融', '质量监管']],
])('a station %j is tagged %j', (station, texts) => {
  expect(tagsOf(station, powerConvert).map(({ text }) => text)).toEqual(texts)
})

test('"2.0" always tells the capacity, and an improved power factor only of a station in service', () => {
  const texts = (construction?: string) =>
    basicTagsOf({ isInWhitelist: true }, powerConvert, construction).map(({ text }) => text)
  expect(texts('InService')).toEqual(['装机容量--W', '功率因数改善中'])
  expect(texts('Adjusting')).toEqual(['装机容量--W'])
})

const [dark, grey] = ['#212121', '#969799']

test.each([
  [undefined, 1, ['申报期', '建设期', '并网', '交付'], undefined],
  ['declaring', 1, ['申报期', '建设期', '并网', '交付'], undefined],
  ['netting', 1, ['申报完成', '建设完成', '并网中', '交付'], 2],
  ['delivering', 1, ['申报完成', '建设完成', '并网完成', '交付中'], 3],
  ['delivering', 2, ['申报完成', '建设完成', '并网完成', '已交付'], undefined],
] as const)('in the period "%s" with the status %d the stages are %j', (code, status, texts, darkOne) => {
  const stages = getStatus({ code, status })
  expect(stages.map(({ text }) => text)).toEqual(texts)
  expect(stages.map(({ color }) => color)).toEqual(texts.map((_, index) => (index === darkOne ? dark : grey)))
})
