import { hasCleaningNews } from './cleaning'
import { itemToOpen, runItems } from './runItems'
import { firstNode } from './storage/batteryTree'
import { getClusterOption } from './storage/clusterOptions'
import { deviceGroups } from './storage/deviceGroups'

const systems = [
  { systemId: 11, systemName: '屋顶光伏', systemType: 'DistributedPV' },
  { systemId: 12, systemName: '', systemType: 'Ess_Station' },
  { systemId: 13, systemName: '充电站', systemType: 'Charging_Station' },
] as const

test.each<[string, string[], string[], string | undefined]>([
  ['all', ['Energy', 'Pv', 'Storage'], ['power-use', '11', '12', '13'], '12'],
  ['only the PV systems', ['Pv'], ['11'], '11'],
  ['only what the site uses', ['Energy'], ['power-use'], 'power-use'],
  ['nothing', [], [], undefined],
])('a user who may watch %s', (_what, rights, keys, opened) => {
  const items = runItems(systems, (componentId) => rights.includes(componentId.replace('Station_Tab_Run_', '')))
  expect(items.map(({ key }) => key)).toEqual(keys)
  expect(itemToOpen(items, '12')?.key).toBe(opened)
})

test.each([
  [true, 'recent_clean', true],
  [true, 'near_clean', true],
  [true, 'pass_clean', false],
  [false, 'near_clean', false],
  [undefined, undefined, false],
])('cleaning, advised: %s, in the state %s', (accessCleanRecommendFlag, cleanRecommendCycleCode, isNews) => {
  expect(hasCleaningNews({ accessCleanRecommendFlag, cleanRecommendCycleCode })).toBe(isNews)
})

test('devices are counted by what their kind tells', () => {
  const devices = (...statuses: number[]) => statuses.map((statisticStatus) => ({ statisticStatus }))
  const groups = deviceGroups({
    deviceStatisticList: [
      { deviceType: 'pcs', deviceBasicInfoList: devices(1000, 1000, 1001, 1002, 1003, 1004, 1005, 1011) },
      { deviceType: 'dataCollector', deviceBasicInfoList: devices(1000, 1005, 1001) },
      { deviceType: 'unheardOf' },
    ],
  })
  expect(groups.map(({ title, counters }) => [title, ...counters.map(({ key, count }) => `${key} ${count}`)])).toEqual([
    ['储能变流器', 'working 2', 'fault 1', 'standyby 1', 'other 3'],
    ['智能能效采集终端', 'working 1', 'offline 1'],
    ['其他设备', 'working 0', 'offline 0'],
  ])
})

test('the first battery to be analysed has something to compare', () => {
  const leaf = (id: string) => ({ id, name: id })
  const root = (...children: string[]) => ({ ...leaf('root'), children: children.map(leaf) })
  expect(firstNode([root('a', 'b')])?.id).toBe('root')
  expect(firstNode([root('a')])?.id).toBe('a')
  expect(firstNode([root()])).toBeUndefined()
  expect(firstNode([])).toBeUndefined()
})

test('up to four clusters stand in a row, more around a centre; none is compared by what it does not tell', () => {
  const clusters = (count: number) =>
    Array.from({ length: count }, (_, place) => ({
      name: `1号储能柜电池簇A${place}`,
      voltage: { value: 4 + place },
      temperature: place ? { value: '2.5' } : undefined,
    }))
  expect(getClusterOption(clusters(4))).toMatchObject({
    xAxis: [{ data: Array(4).fill('1号储能柜电池簇...') }],
    series: [{ type: 'line' }, { data: [{ value: undefined }, { value: 2.5 }, {}, {}] }],
  })
  expect(getClusterOption(clusters(5))).toMatchObject({
    radar: {
      indicator: ['1号储能柜电池簇...', ...Array(4).fill('1号储能柜\n电池簇...')].map((name) => ({ name, max: 8 })),
    },
    series: [
      { data: [{ value: [4, 5, 6, 7, 8] }] },
      { data: [{ value: [null, 2.5, 2.5, 2.5, 2.5] }] },
      {},
      {},
      {},
      {},
      {},
    ],
  })
})
