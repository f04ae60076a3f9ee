import { type Clock, MINUTE, type Moment } from './clock'
import { deviceCount } from './devices'
import { inTurn } from './random'
import type { Station } from './stations'

/** 10 not begun, 20 device entry, 30 topology, 40 mounting, 50 data check, 0 finished. */
export type BuildStatus = 0 | 10 | 20 | 30 | 40 | 50

const order: readonly BuildStatus[] = [10, 20, 30, 40, 50, 0]

type MeterType = 'OutletGatewayMeter' | 'AccessFeederListMeter' | 'LoadMeter'

/** A device that a builder has entered. */
export interface Entry {
  id: string
  /** Its serial number. */
  code: string
  templateCode: 'Inverter' | 'ElectricMeter' | 'DataCollector'
  attributes: Record<string, string | null>
  /** Of a meter: 1 main, 2 auxiliary. */
  meterAttribute: 1 | 2
  type?: MeterType
  isConfigured: boolean
  isChecked: boolean
}

interface Transformer {
  electricMeterType: 'grid' | 'load'
  gridCabinetCount: number
}

interface DraftNode {
  id: string
  parentId: string
  name: string
  isLeaf: boolean
  /** The group of inverters below its parent. */
  virtualFlag: boolean
  mountDeviceCount: number
  leafDraftNodeInfos: DraftNode[]
}

interface Finding {
  sn: string
  desc: string
  level: 'normal' | 'error'
}

export interface Build {
  station: Station
  status: BuildStatus
  /** Made with an older version of the platform; nobody can open it any more. */
  isHistory: boolean
  entries: Entry[]
  transformers: Transformer[]
  /** The ids of the entries on each node, of meters and of inverters. */
  mounts: Record<'meters' | 'inverters', Map<string, string[]>>
  audit?: { ends: Moment; findings: Finding[] }
}

/** A step of a build as the platform hands it out; its content is JSON. */
export interface BuildCycle {
  latestStatus: BuildStatus
  currStatus: BuildStatus
  allowVisitFlag: boolean
  finishFlag: boolean
  content: string | null
}

/** The platform takes so long to look at the data of a new station. */
const AUDIT = 30 * MINUTE

/** Where the builds of planned stations and of those under construction stand. */
const begun: readonly BuildStatus[] = [10, 20, 10, 30, 10]
const building: readonly BuildStatus[] = [40, 20]

const isInverter = ({ templateCode }: Entry) => templateCode === 'Inverter'
const isMain = (entry: Entry) => !isInverter(entry) && entry.meterAttribute === 1

/** The quick builds of stations: nobody has to finish one, and whatever he entered stays. */
export class Builds {
  private readonly known = new Map<string, Build>()

  constructor(
    private readonly clock: Clock,
    private readonly planned: readonly Station[],
  ) {}

  /** Of all planned stations, those that are being built and the newest that run. */
  of(stations: readonly Station[]): Build[] {
    const withPv = (station: Station) => station.systems[0]?.type === 'DistributedPV'
    const since = ({ systems }: Station) => Math.min(...systems.map((system) => system.since))
    const isNew = ({ systems }: Station) => systems.some(({ phase }) => phase !== 'InService')
    const running = stations.filter((station) => withPv(station) && !isNew(station))
    const newest = running.toSorted((one, other) => since(other) - since(one)).slice(0, 3)
    return [...stations.filter(isNew), ...this.planned, ...newest].filter(withPv).map((station) => this.build(station))
  }

  /** Whether the owner of a station can see its data. */
  isReady(station: Station) {
    return this.build(station).status === 0
  }

  /** The furthest step that a build has reached. */
  latest(build: Build): BuildCycle {
    return this.cycle(build, build.status || 50)
  }

  show(build: Build, status: BuildStatus): BuildCycle {
    return this.hasReached(build, status) ? this.cycle(build, status) : { ...this.latest(build), ...refused }
  }

  /**
   * Answers the step after the given one. To commit a step stores it; a step that others have committed meanwhile, or
   * whose next one was never reached, is refused.
   */
  submit(build: Build, status: BuildStatus, isCommit: boolean, content?: string): BuildCycle {
    const step = status === 10 ? 20 : status
    const next = order[order.indexOf(step) + 1] ?? 0
    if (!isCommit) return this.show(build, next)
    const current = build.status === 10 ? 20 : build.status
    if (step !== current || (step === 50 && !this.report(build).isOk)) return { ...this.latest(build), ...refused }
    if (step === 30 && content) build.transformers = (JSON.parse(content) as Pick<Build, 'transformers'>).transformers
    build.status = next
    return this.latest(build)
  }

  /** Enters devices; none at all when one of them is there already, whose number comes back. */
  enter(build: Build, devices: readonly Pick<Entry, 'code' | 'templateCode' | 'attributes'>[]): string | undefined {
    const taken = new Set([...this.known.values()].flatMap(({ entries }) => entries.map(({ code }) => code)))
    const twice = devices.find(({ code }) => taken.has(code))
    if (twice) return twice.code
    for (const device of devices) build.entries.push(newEntry(build.station, build.entries, device))
    if (build.status === 10) build.status = 20
    return undefined
  }

  /** A deleted device leaves its node, too. */
  remove(build: Build, id: string) {
    build.entries = build.entries.filter((entry) => entry.id !== id)
    for (const mounts of Object.values(build.mounts))
      for (const [node, ids] of mounts)
        mounts.set(
          node,
          ids.filter((other) => other !== id),
        )
  }

  /** What may be mounted on a node and what is; inverters are asked for under the parent of their group. */
  candidates(build: Build, nodeId: string, kind: keyof Build['mounts']) {
    const mounted = build.mounts[kind].get(nodeId) ?? []
    const elsewhere = new Set([...build.mounts[kind].values()].flat())
    const type = this.meterTypeAt(build, nodeId)
    const fits = (entry: Entry) =>
      kind === 'inverters' ? isInverter(entry) : !isInverter(entry) && (!isMain(entry) || entry.type === type)
    return {
      allowed: build.entries.filter((entry) => fits(entry) && !elsewhere.has(entry.id)),
      mounted: build.entries.filter(({ id }) => mounted.includes(id)),
    }
  }

  mount(build: Build, nodeId: string, kind: keyof Build['mounts'], ids: readonly string[]) {
    build.mounts[kind].set(nodeId, [...ids])
  }

  requestAudit(build: Build) {
    const mounted = new Set(Object.values(build.mounts).flatMap((mounts) => [...mounts.values()].flat()))
    const findings = build.entries
      .filter((entry) => isInverter(entry) || isMain(entry))
      .map(({ id, code }): Finding => {
        return mounted.has(id)
          ? { sn: code, desc: '数据正常', level: 'normal' }
          : { sn: code, desc: '设备未挂载，没有数据', level: 'error' }
      })
    build.audit = { ends: this.clock.now() + AUDIT, findings }
  }

  /** Spares whoever tries the app the half hour. */
  endAudits() {
    for (const { audit } of this.known.values()) if (audit) audit.ends = Math.min(audit.ends, this.clock.now())
  }

  private hasReached({ status }: Build, wanted: BuildStatus) {
    return order.indexOf(wanted) <= Math.max(1, order.indexOf(status))
  }

  private cycle(build: Build, status: BuildStatus): BuildCycle {
    // Both stand for the same step, which begins with the first device.
    const shown = status === 0 ? 50 : status <= 20 ? (build.status === 10 ? 10 : 20) : status
    return {
      latestStatus: build.status,
      currStatus: shown,
      allowVisitFlag: true,
      finishFlag: order.indexOf(build.status) > order.indexOf(shown),
      content: JSON.stringify(this.contentOf(build, shown)),
    }
  }

  private contentOf(build: Build, status: BuildStatus): object {
    const { entries, transformers, station } = build
    const count = (test: (entry: Entry) => boolean) => entries.filter(test).length
    const ofType = (type: MeterType) => count((entry) => isMain(entry) && entry.type === type)
    if (status === 30)
      return {
        transformers,
        generateElectricMeterCount: ofType('AccessFeederListMeter'),
        gridElectricMeterCount: ofType('OutletGatewayMeter'),
        loadElectricMeterCount: ofType('LoadMeter'),
        inverterCount: count(isInverter),
        backupMeterCount: count((entry) => !isInverter(entry) && !isMain(entry)),
      }
    if (status === 40) {
      const mounted = new Set(Object.values(build.mounts).flatMap((mounts) => [...mounts.values()].flat()))
      const info = (type: string, test: (entry: Entry) => boolean) => ({
        type,
        mountedCount: count((entry) => test(entry) && mounted.has(entry.id)),
        inputCount: count(test),
      })
      return {
        deviceMountInfos: [
          info('Inverter', isInverter),
          info('ElectricMeter', isMain),
          info('BackupElectricMeter', (entry) => !isInverter(entry) && !isMain(entry)),
        ],
        topologyDraftInfo: { id: `D${station.id}`, draftNodeInfo: draftOf(build) },
      }
    }
    if (status === 50) return this.report(build)
    return {
      inverters: entries.filter(isInverter).map(asListed),
      electricMeters: entries.filter((entry) => !isInverter(entry)).map(asListed),
    }
  }

  private report({ audit, status }: Build) {
    if (!audit) return { isChecking: false, isOk: status === 0, detailList: [] }
    const isChecking = this.clock.now() < audit.ends
    return {
      isChecking,
      isOk: !isChecking && audit.findings.every(({ level }) => level === 'normal'),
      detailList: isChecking ? [] : audit.findings,
    }
  }

  private meterTypeAt({ station, transformers }: Build, nodeId: string): MeterType {
    const row = transformers.findIndex((_, index) => nodeId === rowId(station, index))
    if (row < 0) return 'AccessFeederListMeter'
    return transformers[row]?.electricMeterType === 'load' ? 'LoadMeter' : 'OutletGatewayMeter'
  }

  private build(station: Station): Build {
    const known = this.known.get(station.id)
    if (known) return known
    const build = begunBuild(station, this.statusOf(station))
    this.known.set(station.id, build)
    return build
  }

  private statusOf(station: Station): BuildStatus {
    const number = this.planned.indexOf(station)
    if (number >= 0) return inTurn(begun, number)
    const phase = station.systems[0]?.phase
    if (phase === 'InConstruction') return inTurn(building, Math.floor(station.index / 20))
    return phase === 'Adjusting' ? 50 : 0
  }
}

const refused = { allowVisitFlag: false, content: null }

/** As the list of devices shows an entry: only meters have to be configured and checked. */
const asListed = ({ id, code, templateCode, isConfigured, isChecked }: Entry) => ({
  id,
  name: `${{ Inverter: '逆变器', ElectricMeter: '电能表', DataCollector: '红外数据采集器' }[templateCode]}${code.slice(-4)}`,
  code,
  templateCode,
  ...(templateCode !== 'Inverter' && {
    configureWriteFlag: isConfigured,
    // A collector has no data that anybody could check.
    dataCheckFlag: templateCode === 'DataCollector' || isChecked,
  }),
})

const newEntry = (
  station: Station,
  others: readonly Entry[],
  device: Pick<Entry, 'code' | 'templateCode' | 'attributes'>,
): Entry => ({
  id: `${station.id}${1 + Math.max(100, ...others.map(({ id }) => Number(id.slice(station.id.length))))}`,
  meterAttribute: 1,
  isConfigured: false,
  isChecked: false,
  ...device,
})

const rowId = ({ id }: Station, row: number) => `${id}-${row + 1}`

/** The first row is the root. The others and the cabinets hang below, and each cabinet has a group of inverters. */
function draftOf({ station, transformers, mounts }: Build): DraftNode | undefined {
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
  const rows = transformers.map(({ electricMeterType, gridCabinetCount }, row): DraftNode => {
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

/** A build as its builder left it at a status. */
function begunBuild(station: Station, status: BuildStatus): Build {
  const reached = order.indexOf(status)
  const build: Build = {
    station,
    status,
    isHistory: status === 0 && station.index % 3 === 0,
    entries: [],
    transformers: [],
    mounts: { meters: new Map(), inverters: new Map() },
  }
  if (status === 10) return build
  const add = (code: string, more: Omit<Partial<Entry>, 'code'>) => {
    const entry = newEntry(station, build.entries, { code, templateCode: 'Inverter', attributes: {} })
    build.entries.push({ ...entry, ...more })
  }
  const isDone = reached > 1
  const meter = { templateCode: 'ElectricMeter', attributes: { Manufacturer: 'CET', MeterModel: 'PMC350_S5' } } as const
  add(`2406${station.id}01`, { ...meter, type: 'OutletGatewayMeter', isConfigured: true, isChecked: true })
  for (const number of [2, 3])
    add(`2406${station.id}0${number}`, {
      ...meter,
      type: isDone ? 'AccessFeederListMeter' : undefined,
      isConfigured: isDone,
      isChecked: isDone,
    })
  const [system] = station.systems
  const inverters = Math.min(8, system ? deviceCount(system) : 2)
  for (let number = 1; number <= inverters; number++) add(`LM110K${station.id}${String(number).padStart(5, '0')}`, {})

  if (reached > 2) build.transformers = [{ electricMeterType: 'grid', gridCabinetCount: 2 }]
  if (reached > 3) {
    const root = rowId(station, 0)
    const [gateway = '', first = '', second = '', ...others] = build.entries.map(({ id }) => id)
    const half = Math.ceil(others.length / 2)
    build.mounts.meters = new Map([
      [root, [gateway]],
      [`${root}-1`, [first]],
      [`${root}-2`, [second]],
    ])
    build.mounts.inverters = new Map([
      [`${root}-1`, others.slice(0, half)],
      [`${root}-2`, others.slice(half)],
    ])
  }
  return build
}
