import type { DraftNode, MeterType } from '@/services/endpoints/builds.records'
import type { Build } from './quickBuild'
import type { Station } from './stations'

/** The node of a transformer. */
export const rowId = ({ id }: Station, row: number) => `${id}-${row + 1}`

/** The kind of main meter that belongs on a node. */
export function meterTypeAt({ station, transformers }: Build, nodeId: string): MeterType {
  const row = transformers.findIndex((_, index) => nodeId === rowId(station, index))
  if (row < 0) return 'AccessFeederListMeter'
  return transformers[row]?.electricMeterType === 'load' ? 'LoadMeter' : 'OutletGatewayMeter'
}

/** The first row is the root. The others and the cabinets hang below, and each cabinet has a group of inverters. */
export function draftOf({ station, transformers, mounts }: Build): DraftNode | undefined {
  const countOn = (kind: keyof Build['mounts'], id: string) => mounts[kind].get(id)?.length ?? 0
  const cabinet = (parentId: string, name: string, number: number): DraftNode => {
    const id = `${parentId}-${number + 1}`
    const group = {
      id: `${id}-0`,
      parentId: id,
      name: '逆变器组',
      isLeaf: true,
      virtualFlag: true,
      mountDeviceCount: countOn('inverters', id),
      leafDraftNodeInfos: [],
    }
    const mountDeviceCount = countOn('meters', id)
    return { id, parentId, name, isLeaf: false, virtualFlag: false, mountDeviceCount, leafDraftNodeInfos: [group] }
  }
  const rows = transformers.map(({ electricMeterType, gridCabinetCount }, row) => {
    const id = rowId(station, row)
    return {
      id,
      parentId: rowId(station, 0),
      name: `${electricMeterType === 'load' ? '负载表' : '关口表'}${row + 1}`,
      isLeaf: row > 0 && gridCabinetCount === 0,
      virtualFlag: false,
      mountDeviceCount: countOn('meters', id),
      leafDraftNodeInfos: Array.from({ length: gridCabinetCount }, (_, number) =>
        cabinet(id, `并网柜${row + 1}-${number + 1}`, number),
      ),
    }
  })
  const [root, ...others] = rows
  return root && { ...root, leafDraftNodeInfos: [...root.leafDraftNodeInfos, ...others] }
}
