import type { TopologyNode } from '@/services/endpoints/monitoring.records'
import { converters } from '@/utils/converters'
import { deviceTree } from './deviceTree'

const meter = (id: string, rest: Partial<TopologyNode> = {}): TopologyNode => ({
  id,
  currNodeId: id,
  nodeDeviceDisplayName: '并网表',
  deviceThing: {
    id: `thing ${id}`,
    name: '1#并网表',
    code: 'HC1',
    templateCode: 'ElectricMeter',
    v2deviceStatus: { statisticStatus: 1000 },
    deviceAttributes: [{ code: 'Coefficient', value: 80 }],
  },
  leafDeviceNodes: [],
  ...rest,
})

const treeOf = (...nodes: TopologyNode[]) => deviceTree(nodes, converters['3.0'])?.children ?? []

test('a device is told with its status, multiplier and live figures', () => {
  const [shown] = treeOf(
    meter('1', {
      realTimeTagInfos: [
        { tag: 'e', value: 12345 },
        { tag: 'eDay', value: 0 },
      ],
    }),
  )
  expect(shown?.deviceThing).toMatchObject({
    rCoefficient: '  |  80倍',
    rStatus: { label: '运行' },
    rRealTimeTagInfos: [
      { label: '总上行电量 万kWh', value: '1.23' },
      { label: '日上行电量 kWh', value: '0.00' },
      { label: '有功功率 W', value: '--' },
    ],
  })
})

test('a tester has two figures of its own and is opened by its place', () => {
  const tester = { id: 'thing', code: 'HC7', templateCode: 'EnvironmentalTester' }
  const [shown] = treeOf(
    meter('7', {
      nodeDeviceDisplayName: '环测仪',
      deviceThing: tester,
      realTimeTagInfos: [{ tag: 'irrTilt', value: 800 }],
    }),
  )
  expect(shown?.device).toEqual({ type: 'EnvironmentalTester', code: 'HC7', id: '7' })
  expect(shown?.deviceThing?.rRealTimeTagInfos?.map(({ label, value }) => `${label} ${value}`)).toEqual([
    '水平辐照度 W/㎡ --',
    '倾斜辐照度 W/㎡ 800.00',
  ])
})

test('a place below another one that waits for its meter is vacant; an uppermost one is not', () => {
  const [top] = treeOf(meter('1', { leafDeviceNodes: [meter('2')] }), meter('3'))
  expect([top, top?.children?.[0]].map((node) => node?.nodeDeviceDisplayName)).toEqual(['并网表', ''])
})

test.each([
  ['nothing', undefined],
  ['an empty list', []],
  ['places without devices', [{ id: '1', leafDeviceNodes: [{ id: '2' }, null] }]],
])('%s is no tree', (_what, nodes) => {
  expect(deviceTree(nodes as TopologyNode[], converters['3.0'])).toBeUndefined()
})
