import type { DraftNode, MountCandidates, MountDevice } from '@/services/endpoints/builds.records'
import { type Change, candidatesIn, type Mounts, mountedIn, mountTree, press, withChange } from './mounts'

const inverter = (id: number): MountDevice => ({ id, templateCode: 'Inverter' })
const meter = (id: number, meterAttribute?: number): MountDevice => ({
  id,
  templateCode: 'ElectricMeter',
  meterAttribute,
})
const ids = ({ main, auxiliary }: Mounts<MountDevice>) =>
  [main, auxiliary].map((devices) => devices.map(({ id }) => id))

test('a device that may be mounted and is mounted already stands once, where it came first', () => {
  const answer = {
    allowMountAllThings: [meter(1, 1), meter(2, 2), meter(3)],
    mountedThings: [meter(4, 1), meter(1, 1)],
  }
  expect(ids(candidatesIn(answer))).toEqual([[1, 4], [2]])
  expect(ids(candidatesIn({}))).toEqual([[], []])
})

test.each<[string, MountDevice[], Mounts<number>]>([
  ['inverters', [inverter(1), inverter(2)], { main: [1, 2], auxiliary: [] }],
  ['what hangs beside inverters without a row', [inverter(1), meter(2)], { main: [1, 2], auxiliary: [] }],
  ['a main meter with an auxiliary one', [meter(2, 2), meter(1, 1)], { main: [1], auxiliary: [2] }],
  ['an auxiliary meter alone, which cannot stay so', [meter(2, 2)], { main: [], auxiliary: [] }],
])('chosen at first: %s', (_what, mountedThings, expected) => {
  expect(mountedIn({ mountedThings })).toEqual(expected)
})

test.each<[string, Mounts<number>, Parameters<typeof press>[1], number, boolean, Mounts<number>]>([
  [
    'adds an inverter behind the others',
    { main: [1, 2], auxiliary: [] },
    'main',
    3,
    true,
    { main: [1, 2, 3], auxiliary: [] },
  ],
  ['takes an inverter away', { main: [1, 2, 3], auxiliary: [] }, 'main', 2, true, { main: [1, 3], auxiliary: [] }],
  ['exchanges the main meter', { main: [1], auxiliary: [5] }, 'main', 2, false, { main: [2], auxiliary: [5] }],
  ['takes both meters away', { main: [1], auxiliary: [5] }, 'main', 1, false, { main: [], auxiliary: [] }],
  [
    'takes the auxiliary meter away',
    { main: [1], auxiliary: [5] },
    'auxiliary',
    5,
    false,
    { main: [1], auxiliary: [] },
  ],
])('a press %s', (_what, chosen, kind, id, takesMany, expected) => {
  expect(press(chosen, kind, id, takesMany)).toEqual(expected)
})

test.each<[string, MountCandidates, Change, boolean, Mounts<number>]>([
  [
    'leaves what others have mounted meanwhile',
    { allowMountAllThings: [inverter(3)], mountedThings: [inverter(1), inverter(2), inverter(4)] },
    { found: { main: [1, 2], auxiliary: [] }, chosen: { main: [2, 3], auxiliary: [] } },
    true,
    { main: [2, 4, 3], auxiliary: [] },
  ],
  [
    'leaves a device where others have put it',
    { mountedThings: [inverter(1)] },
    { found: { main: [1], auxiliary: [] }, chosen: { main: [1, 3], auxiliary: [] } },
    true,
    { main: [1], auxiliary: [] },
  ],
  [
    'takes the one place of a meter',
    { allowMountAllThings: [meter(3, 1)], mountedThings: [meter(4, 1), meter(5, 2)] },
    { found: { main: [1], auxiliary: [] }, chosen: { main: [3], auxiliary: [] } },
    false,
    { main: [3], auxiliary: [5] },
  ],
])('a change %s', (_what, answer, change, takesMany, expected) => {
  expect(withChange(answer, change, takesMany)).toEqual(expected)
})

test('what an earlier try has mounted, though its answer was lost, goes where it is no longer chosen', () => {
  const change = { found: { main: [], auxiliary: [] }, chosen: { main: [2], auxiliary: [] } }
  const mountedThings = [inverter(1), inverter(2), inverter(4)]
  expect(withChange({ mountedThings }, change, true, [1, 2]).main).toEqual([2, 4])
})

test('a group of inverters is kept under the node above it', () => {
  // The graph draws nothing for ids that are numbers.
  const group = { parentId: 'a', virtualFlag: true, mountDeviceCount: 4 } as DraftNode
  const tree = mountTree({ id: 'a', parentId: 'a', name: '关口表1', leafDraftNodeInfos: [group, group] })
  expect(tree).toMatchObject({ name: '关口表1', holderId: 'a' })
  expect(tree.children).toMatchObject([
    { id: 'a-0', holderId: 'a', children: [] },
    { id: 'a-1', holderId: 'a', children: [] },
  ])
})
