import type { DraftNode, MountCandidates, MountDevice } from '@/services/endpoints/builds.records'
import { entriesOf } from '@/utils/entriesOf'
import type { MountingNode } from '../../../../web-pages/graph/messages'
import { AUXILIARY, MAIN } from '../meter/types'

export interface MountNode extends MountingNode {
  /** The node under whose id the platform keeps its devices. */
  holderId?: DraftNode['id']
  children: MountNode[]
}

/** The draft as the graph draws it. Inverters belong to the node above their group. */
export const mountTree = (node: DraftNode, place = 0): MountNode => ({
  // A group may have no id of its own: nothing is kept under it.
  id: node.virtualFlag ? `${node.parentId}-${place}` : String(node.id),
  name: node.name ?? '',
  virtualFlag: node.virtualFlag,
  mountDeviceCount: node.mountDeviceCount,
  holderId: node.virtualFlag ? node.parentId : node.id,
  children: entriesOf(node.leafDraftNodeInfos).map(mountTree),
})

type Id = MountDevice['id']

/** What hangs on a node, or may hang there: inverters and main meters, and auxiliary meters apart. */
export interface Mounts<Device> {
  main: readonly Device[]
  auxiliary: readonly Device[]
}

const sort = (devices: readonly MountDevice[]): Mounts<MountDevice> => ({
  main: devices.filter(({ templateCode, meterAttribute }) => templateCode === 'Inverter' || meterAttribute === MAIN),
  auxiliary: devices.filter(
    ({ templateCode, meterAttribute }) => templateCode !== 'Inverter' && meterAttribute === AUXILIARY,
  ),
})

/** In the order in which the platform takes them. */
export const idsOf = ({ main, auxiliary }: Mounts<Id>) => [...main, ...auxiliary]

/** Each device once, though the platform may name it twice. */
export function candidatesIn({ allowMountAllThings, mountedThings }: MountCandidates): Mounts<MountDevice> {
  const devices = new Map<Id, MountDevice>()
  for (const device of [...entriesOf(allowMountAllThings), ...entriesOf(mountedThings)])
    if (!devices.has(device.id)) devices.set(device.id, device)
  return sort([...devices.values()])
}

/** An auxiliary meter hangs beside a main one only. */
const beside = ({ main, auxiliary }: Mounts<Id>): Mounts<Id> => ({ main, auxiliary: main.length > 0 ? auxiliary : [] })

export function mountedIn({ mountedThings }: MountCandidates): Mounts<Id> {
  const mounted = entriesOf(mountedThings)
  const { main, auxiliary } = sort(mounted)
  // Beside inverters there may hang what has no row, and stays.
  const all = mounted[0]?.templateCode === 'Inverter' ? mounted.filter((device) => !auxiliary.includes(device)) : main
  return beside({ main: all.map(({ id }) => id), auxiliary: auxiliary.map(({ id }) => id) })
}

/** What a user has made of the devices that he found on a node. */
export interface Change {
  found: Mounts<Id>
  chosen: Mounts<Id>
}

/**
 * What hangs on a node, with the user's change: others may have filled it meanwhile, or put a device elsewhere. What he
 * has `sent` himself may hang there though the answer was lost, and goes again where it is no longer chosen.
 */
export function withChange(
  answer: MountCandidates,
  { found, chosen }: Change,
  takesMany: boolean,
  sent: readonly Id[] = [],
): Mounts<Id> {
  const mounted = mountedIn(answer)
  const candidates = candidatesIn(answer)
  const merge = (kind: keyof Mounts<Id>) => {
    const offered = candidates[kind].map(({ id }) => id)
    const known = [...found[kind], ...mounted[kind].filter((id) => sent.includes(id))]
    const added = chosen[kind].filter((id) => !known.includes(id) && offered.includes(id))
    const removed = known.filter((id) => !chosen[kind].includes(id))
    const kept = mounted[kind].filter((id) => !added.includes(id) && !removed.includes(id))
    return [...kept, ...added].slice(takesMany ? 0 : -1)
  }
  return beside({ main: merge('main'), auxiliary: merge('auxiliary') })
}

/** The choice after a press on a device: of inverters any number, of each kind of meter one. */
export function press(chosen: Mounts<Id>, kind: keyof Mounts<Id>, id: Id, takesMany: boolean): Mounts<Id> {
  const others = takesMany ? chosen[kind].filter((other) => other !== id) : []
  return beside({ ...chosen, [kind]: chosen[kind].includes(id) ? others : [...others, id] })
}
