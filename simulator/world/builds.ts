import type { BuildCycle, Finding, QuickBuildStatus } from '@/services/endpoints/builds.records'
import { begunBuild } from './begunBuild'
import { meterTypeAt } from './buildDraft'
import { placeOf, reportOf, stepAfter, stepOf } from './buildSteps'
import { type Clock, MINUTE, startOf } from './clock'
import type { Estate } from './estate'
import { asDevice, type Build, type Entry, isInverter, isMain, mountedIn, type NewDevice, newEntry } from './quickBuild'
import { inTurn } from './random'
import type { Station } from './stations'

/** The platform takes so long to look at the data of a new station. */
const AUDIT = 30 * MINUTE

/** Where the builds of the first planned stations and of those under construction stand. */
const begun: readonly QuickBuildStatus[] = [10, 20, 40, 30, 10]
const building: readonly QuickBuildStatus[] = [10, 20]

const refused = { allowVisitFlag: false, content: null }

/** The quick builds of stations: nobody has to finish one, and whatever he entered stays. */
export class Builds {
  private readonly known = new Map<string, Build>()

  constructor(
    private readonly clock: Clock,
    private readonly estate: Estate,
  ) {
    for (const [index, station] of estate.planned.entries())
      this.known.set(station.id, begunBuild(station, inTurn(begun, index)))
  }

  /** Of all planned stations, those that are being built and the newest that run. */
  of(stations: readonly Station[]): Build[] {
    const withPv = (station: Station) => station.systems[0]?.type === 'DistributedPV'
    const since = ({ systems }: Station) => Math.min(...systems.map((system) => system.since))
    const isNew = ({ systems }: Station) => systems.some(({ phase, entered }) => phase !== 'InService' || entered)
    const running = stations.filter((station) => withPv(station) && !isNew(station))
    const newest = running.toSorted((one, other) => since(other) - since(one)).slice(0, 3)
    return [...stations.filter(isNew), ...this.estate.planned, ...newest]
      .filter(withPv)
      .map((station) => this.build(station))
  }

  /** Whether the owner of a station can see its data. */
  isReady(station: Station) {
    return this.build(station).status === 0
  }

  /** The furthest step that a build has reached. */
  latest(build: Build): BuildCycle {
    return stepOf(build, build.status || 50, this.clock.now())
  }

  show(build: Build, status: QuickBuildStatus): BuildCycle {
    const isReached = placeOf(status) <= Math.max(1, placeOf(build.status))
    return isReached ? stepOf(build, status, this.clock.now()) : { ...this.latest(build), ...refused }
  }

  /**
   * Answers the step after the given one. To commit a step stores it; a step that others have committed meanwhile, or
   * whose next one was never reached, is refused.
   */
  submit(build: Build, status: QuickBuildStatus, isCommit: boolean, content?: string): BuildCycle {
    const step = status === 10 ? 20 : status
    const next = stepAfter(step)
    if (!isCommit) return this.show(build, next)
    const current = build.status === 10 ? 20 : build.status
    if (step !== current || (step === 50 && !reportOf(build, this.clock.now()).isOk))
      return { ...this.latest(build), ...refused }
    if (step === 30 && content) build.transformers = (JSON.parse(content) as Pick<Build, 'transformers'>).transformers
    build.status = next
    if (next === 0) this.putIntoService(build)
    return this.latest(build)
  }

  /** Its figures begin with the day, so that there are some to see at once. */
  private putIntoService({ station, entries }: Build) {
    const today = startOf(this.clock.today())
    for (const system of station.systems)
      if (system.phase !== 'InService') {
        system.phase = 'InService'
        system.connected = Math.min(system.connected, today)
        system.since = today
        system.entered = entries.map(asDevice)
      }
    this.estate.build(station)
  }

  /** Enters devices; none at all when one of them is there already, whose number comes back. */
  enter(build: Build, devices: readonly NewDevice[]): string | undefined {
    const taken = new Set(this.of(this.estate.stations).flatMap(({ entries }) => entries.map(({ code }) => code)))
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
    const type = meterTypeAt(build, nodeId)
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
    const mounted = mountedIn(build)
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

  private build(station: Station): Build {
    const known = this.known.get(station.id)
    if (known) return known
    const build = begunBuild(station, this.statusOf(station))
    this.known.set(station.id, build)
    return build
  }

  private statusOf(station: Station): QuickBuildStatus {
    if (this.estate.planned.includes(station)) return 10
    const phase = station.systems[0]?.phase
    if (phase === 'InConstruction') return inTurn(building, Math.floor(station.index / 20))
    return phase === 'Adjusting' ? 50 : 0
  }
}
