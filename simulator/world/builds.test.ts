import type { BuildCycle } from '@/services/endpoints/builds.records'
import { Builds } from './builds'
import { DAY, HOUR, startOf } from './clock'
import { findDevice } from './devices'
import type { Build } from './quickBuild'
import { World } from './world'

const now = '2026-06-16T11:00+08:00'
const world = new World({ now })
const { builds, people, planned, contracts } = world
const partner = people.byPhone('13800000012')
const own = () => builds.of(partner ? world.stationsOf(partner) : [])
const contentOf = ({ content }: BuildCycle) => JSON.parse(content ?? 'null')

test('a builder finds more than a page of builds, at every step', () => {
  expect(own().length).toBeGreaterThan(10)
  expect(new Set(own().map(({ status }) => status))).toEqual(new Set([0, 10, 20, 30, 40, 50]))
  expect(own().some(({ isHistory }) => isHistory)).toBe(true)
})

test('a station is built from its first device to the end, with a failed check on the way', () => {
  const build = own().find(({ station, status }) => status === 10 && planned.includes(station)) as Build
  const contract = contracts.codeOf(build.station)
  expect(contentOf(builds.latest(build))).toEqual({ inverters: [], electricMeters: [] })
  const device = (code: string, templateCode: 'Inverter' | 'ElectricMeter') => ({ code, templateCode, attributes: {} })
  const entered = [device('A'.repeat(16), 'Inverter'), device('M1', 'ElectricMeter'), device('M2', 'ElectricMeter')]
  expect(builds.enter(build, entered)).toBeUndefined()
  expect(builds.enter(build, [device('M3', 'ElectricMeter'), device('M1', 'ElectricMeter')])).toBe('M1')
  expect(build.entries).toHaveLength(3)
  const [inverter, gateway, cabinetMeter] = build.entries
  if (!inverter || !gateway || !cabinetMeter) throw new Error('Three devices are there')
  gateway.type = 'OutletGatewayMeter'
  cabinetMeter.type = 'AccessFeederListMeter'

  // Nobody can go where he has not been.
  expect(builds.show(build, 40).allowVisitFlag).toBe(false)
  expect(builds.submit(build, 20, false).allowVisitFlag).toBe(false)
  const topology = builds.submit(build, 20, true)
  expect(topology).toMatchObject({ currStatus: 30, latestStatus: 30, finishFlag: false })
  expect(contentOf(topology)).toMatchObject({
    generateElectricMeterCount: 1,
    gridElectricMeterCount: 1,
    inverterCount: 1,
  })

  const transformers = [{ electricMeterType: 'grid', gridCabinetCount: 1 }]
  const mounting = builds.submit(build, 30, true, JSON.stringify({ transformers }))
  const root = contentOf(mounting).topologyDraftInfo.draftNodeInfo
  const [cabinet] = root.leafDraftNodeInfos
  expect(root.parentId).toBe(root.id)
  expect(cabinet.leafDraftNodeInfos).toMatchObject([{ virtualFlag: true, parentId: cabinet.id }])
  expect(builds.submit(build, 30, true).allowVisitFlag).toBe(false)

  expect(builds.candidates(build, root.id, 'meters').allowed).toEqual([gateway])
  builds.mount(build, root.id, 'meters', [gateway.id])
  builds.mount(build, cabinet.id, 'meters', [cabinetMeter.id])
  expect(builds.submit(build, 40, true).currStatus).toBe(50)

  builds.requestAudit(build)
  expect(contentOf(builds.latest(build))).toMatchObject({ isChecking: true, isOk: false })
  builds.endAudits()
  const failed = contentOf(builds.latest(build))
  expect(failed).toMatchObject({ isChecking: false, isOk: false })
  expect(failed.detailList).toContainEqual(expect.objectContaining({ sn: inverter.code, level: 'error' }))
  expect(builds.submit(build, 50, true).allowVisitFlag).toBe(false)

  builds.mount(build, cabinet.id, 'inverters', [inverter.id])
  builds.requestAudit(build)
  builds.endAudits()
  expect(builds.submit(build, 50, true)).toMatchObject({ latestStatus: 0, currStatus: 50, finishFlag: true })
  expect(builds.isReady(build.station)).toBe(true)

  const { station } = build
  expect(world.condition.runStateOf([station])(station)).toBe('normal')
  expect(own()).toContain(build)
  expect(contracts.codeOf(station)).toBe(contract)
  const devices = world.condition.devicesOf(station.systems)
  expect(devices.filter(({ type }) => type === 'Inverter')).toHaveLength(1)
  const found = build.entries.map(({ code }) => findDevice(station.systems, code))
  expect(devices).toEqual(expect.arrayContaining(found))
  expect(found.map((one) => one?.name)).toEqual(['1#逆变器', '1#关口表', '2#并网表'])
  const ids = new Set(devices.map(({ id }) => id))
  expect(devices.filter(({ parent }) => !parent || !ids.has(parent))).toEqual([found[1]])

  // The past of the other stations stays as it was.
  const midnight = startOf(world.clock.today())
  const workOf = ({ tasks }: World) =>
    tasks.since(midnight - 30 * DAY).flatMap(({ id, created, system }) => (created < midnight ? [id + system.id] : []))
  expect(workOf(world)).toEqual(workOf(new World({ now })))
})

test('a check takes half an hour, and a deleted device leaves its node', () => {
  const clock = { now: () => time } as World['clock']
  let time = 0
  const others = new Builds(clock, world.estate)
  const build = others.of(world.stations).find(({ status }) => status === 50) as Build
  others.requestAudit(build)
  expect(contentOf(others.latest(build)).isChecking).toBe(true)
  time = HOUR
  expect(contentOf(others.latest(build))).toMatchObject({ isChecking: false, isOk: true })
  const [[node, [id = '']]] = [...build.mounts.inverters] as [[string, string[]]]
  others.remove(build, id)
  expect(others.candidates(build, node, 'inverters').mounted.map((entry) => entry.id)).not.toContain(id)
  expect(build.mounts.inverters.get(node)).not.toContain(id)
})
