import type { DraftNode, MountDevice } from '@/services/endpoints/builds.records'
import { candidatesIn, type Mounts, mountedIn, mountTree, press, withChange } from './mounts'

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

test('a change leaves what others have mounted meanwhile, but for the one meter of a kind', () => {
  const mounts = (...main: number[]): Mounts<number> => ({ main, auxiliary: [] })
  const change = { found: mounts(1, 2), chosen: mounts(2, 3) }
  expect(withChange(mounts(1, 2, 4), change, true)).toEqual(mounts(2, 4, 3))
  expect(withChange(mounts(4), { found: mounts(1), chosen: mounts(3) }, false)).toEqual(mounts(3))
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
