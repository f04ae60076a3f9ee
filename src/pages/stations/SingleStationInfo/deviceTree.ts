import type { TopologyDevice, TopologyNode, TopologyTagInfo } from '@/services/endpoints/monitoring.records'
import { DEVICE_CODE_ENUM } from '@/utils/codes/device'
import { DEVICE_STATISTIC_STATUS_MAP } from '@/utils/codes/status/device'
import type { Converters } from '@/utils/converters'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING, s2n, withDecimals } from '@/utils/number'
import type { DeviceFigure, DeviceNode } from '../../../../web-pages/graph/messages'

const { EnvironmentalTester, ElectricMeter, DataCollector } = DEVICE_CODE_ENUM

/** A place in the tree, and what stands there. */
export interface TreeNode extends DeviceNode {
  device?: { type?: string; code?: string; id?: string | number }
  children?: TreeNode[]
}

type Convert = Pick<Converters, 'unitConvertGenerate' | 'unitConvertActivePower'>

/** The devices of a system or a station as the graph page draws them, or nothing where there is none. */
export function deviceTree(nodes: readonly TopologyNode[] | undefined, convert: Convert): TreeNode | undefined {
  const children = entriesOf(nodes).map((node, place) => treeNode(node, convert, `${place}`))
  return children.some(hasDevice) ? { id: 'root', children } : undefined
}

const hasDevice = ({ device, children = [] }: TreeNode): boolean => device !== undefined || children.some(hasDevice)

/** Its id is made of places, such as "0-2": the graph fails on one that comes twice or not at all. */
function treeNode(node: TopologyNode, convert: Convert, id: string, isBelow = false): TreeNode {
  const { currNodeId, nodeDeviceDisplayName: kind, deviceThing: device, leafDeviceNodes } = node
  const children = entriesOf(leafDeviceNodes).map((leaf, place) => treeNode(leaf, convert, `${id}-${place}`, true))
  if (!device) return { id, nodeDeviceDisplayName: kind, children }
  const { id: deviceId, name, code, templateCode: type } = device
  // The platform calls a place where nothing is mounted after the meter that it is meant for.
  const isVacant = kind === '并网表' && isBelow && leafDeviceNodes?.length === 0
  return {
    id,
    nodeDeviceDisplayName: isVacant ? '' : kind,
    deviceThing: {
      name,
      code,
      rCoefficient: coefficientOf(device),
      rStatus: type ? DEVICE_STATISTIC_STATUS_MAP[device.v2deviceStatus?.statisticStatus ?? ''] : undefined,
      rRealTimeTagInfos: figuresOf(node, convert),
    },
    device: { type, code, id: type === EnvironmentalTester ? currNodeId : deviceId },
    children,
  }
}

/** By how much the readings of a meter are multiplied. */
function coefficientOf({ templateCode, deviceAttributes }: TopologyDevice): string {
  if (templateCode !== ElectricMeter && templateCode !== DataCollector) return ''
  const coefficient = entriesOf(deviceAttributes).find(({ code }) => code === 'Coefficient')?.value
  return `  |  ${coefficient ?? MISSING}倍`
}

function figuresOf({ nodeDeviceDisplayName, deviceThing, realTimeTagInfos }: TopologyNode, convert: Convert) {
  const isTester = deviceThing?.templateCode === EnvironmentalTester
  if (!nodeDeviceDisplayName) return Array<DeviceFigure>(isTester ? 2 : 3).fill({ label: MISSING, value: MISSING })

  const figure = (tag: string, name: string, write: (reading?: number) => { value: string | number; unit: string }) => {
    const data: TopologyTagInfo | undefined = entriesOf(realTimeTagInfos).find((info) => info.tag === tag)
    const { value, unit } = write(s2n(data?.value))
    return { label: `${name} ${unit}`, value: String(value), data }
  }
  const irradiance = (reading?: number) => ({ value: withDecimals(reading), unit: 'W/㎡' })
  if (isTester) return [figure('irradiance', '水平辐照度', irradiance), figure('irrTilt', '倾斜辐照度', irradiance)]
  return [
    figure('e', '总上行电量', convert.unitConvertGenerate),
    figure('eDay', '日上行电量', convert.unitConvertGenerate),
    figure('p', '有功功率', convert.unitConvertActivePower),
  ]
}
