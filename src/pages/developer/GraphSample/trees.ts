import { DEVICE_STATISTIC_STATUS_MAP } from '@/utils/codes/status/device'
import type { DeviceNode, MountingNode } from '../../../../web-pages/graph/messages'

/** By the number of nodes, or nearly so: how many hang below the root, and how many below each of these. */
const places = { 5: [2, 1], 200: [100, 1] } as const
const devices = { 5: [1, 4], 200: [10, 19] } as const
export type TreeSize = keyof typeof places

const upTo = (count: number) => Array.from({ length: count }, (_, place) => place + 1)

/** The first name would end a text, were it ever put into code. */
const cabinetName = (place: number) => (place === 1 ? '"%22柜1"' : `并网柜${place}`)

export function mountingTree(size: TreeSize, round: number): MountingNode {
  const [cabinets, groups] = places[size]
  return {
    id: 'root',
    name: '网关表',
    mountDeviceCount: round,
    children: upTo(cabinets).map((cabinet) => ({
      id: `${cabinet}`,
      name: cabinetName(cabinet),
      mountDeviceCount: cabinet % 2,
      children: upTo(groups).map((group) => ({
        id: `${cabinet}-${group}`,
        name: '逆变器',
        virtualFlag: true,
        mountDeviceCount: (cabinet + group + round) % 5,
      })),
    })),
  }
}

const statuses = Object.values(DEVICE_STATISTIC_STATUS_MAP)

function device(id: string, kind: string, name: string, place: number): DeviceNode {
  const isOffline = place % 3 === 0
  return {
    id,
    nodeDeviceDisplayName: kind,
    deviceThing: {
      name,
      code: `TV2026${id.replace('-', '').padStart(10, '0')}`,
      rCoefficient: kind === '并网表' ? '  |  80倍' : '',
      rStatus: statuses[place % statuses.length],
      rRealTimeTagInfos: [
        { label: '总上行电量 万kWh', value: '128.46' },
        { label: '日上行电量 kWh', value: (312.5 + place).toFixed(2) },
        {
          label: '有功功率 kW',
          value: isOffline ? '0.00' : '48.20',
          data: { needJudgeOfflineFlag: true, offlineFlag: isOffline },
        },
      ],
    },
  }
}

export function deviceTree(size: TreeSize, round: number): DeviceNode {
  const [meters, inverters] = devices[size]
  return {
    id: 'root',
    children: upTo(meters).map((meter) => ({
      ...device(`${meter}`, '并网表', `${meter}号并网柜电能表`, meter + round),
      children: upTo(inverters).map((inverter) =>
        device(`${meter}-${inverter}`, '逆变器', `${meter}号柜屋顶东侧组串式光伏逆变器${inverter}`, inverter + round),
      ),
    })),
  }
}
