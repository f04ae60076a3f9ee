import { PROJECT_DOCUMENT_KINDS, ProjectPeriod } from '@/utils/codes/project'
import { type Clock, type Day, dateText, dayOf } from './clock'
import { samples } from './files'
import { inTurn } from './random'
import type { Phase, Station } from './stations'

/** A document that a project needs; it is delivered as soon as it has files. */
export interface SubMatter {
  id: string
  code: string
  name: string
  fileKeys: string[]
  businessDate?: string
  userName?: string
}

export interface MainMatter {
  name: string
  order: number
  periodId: number
  subMatters: SubMatter[]
}

/** When a period was to end, and when it did. */
export interface PeriodTime {
  id: number
  name: string
  expectTime: string
  finishTime: string
}

interface Publication {
  added: readonly string[]
  removed: readonly string[]
  businessDate: string
  userName: string
}

/** The matters of each period with the documents that belong to them. */
const plan: readonly [periodId: number, name: string, codes: readonly string[]][] = [
  [1, '项目备案', ['projectFilingTable']],
  [1, '方案设计', ['buildBlueprintSub', 'accessSystemPlan', 'projectScheduleTable']],
  [2, '组件安装', ['componentInstallTechnicalDisclosure', 'hardwareInspect', 'componentInstallInspect']],
  [2, '屏柜安装', ['cabinetInstallTechnicalDisclosure', 'materialInspectSheet', 'cabinetInstallInspect']],
  [3, '购售电合同', ['powerTransactionContract']],
  [3, '并网调试', ['unitTestReportDetail', 'gridSystemAccess']],
  [4, '竣工验收', ['completionDrawing', 'completionInspectCertificate']],
  [4, '成功交付', ['dataDebugging']],
]

/** Nothing comes before the contract. */
const dateFrom = ({ signed }: Station, day: Day) => dateText(Math.max(dayOf(signed), day))

const documents = plan.flatMap(([, , codes]) => codes)

/** So many documents are there when nobody has published any; not all projects of a phase have come equally far. */
const delivered: Record<Phase | 'planned', readonly number[]> = {
  planned: [2],
  InConstruction: [7, 2],
  Adjusting: [11, 14],
  InService: [16],
}

/** Days from the end of one period to that of the next. */
const PERIOD = 40

/** The construction projects: one for each station, however long it has been running. */
export class Projects {
  private readonly published = new Map<string, Publication & { fileKeys: string[] }>()
  private readonly times = new Map<string, PeriodTime[]>()

  constructor(
    private readonly clock: Clock,
    private readonly planned: readonly Station[],
  ) {}

  /** What belongs to a period of a station's project, or to all four. */
  mattersOf(station: Station, periodId?: number): MainMatter[] {
    const there = inTurn(delivered[this.phaseOf(station)], Math.floor(station.index / 20))
    return plan.flatMap(([period, name, codes], order) => {
      if (periodId !== undefined && period !== periodId) return []
      return [
        {
          name,
          order: order + 1,
          periodId: period,
          subMatters: codes.map((code) => this.subMatter(station, code, documents.indexOf(code) < there)),
        },
      ]
    })
  }

  /** The first period that still lacks documents; the last one also when nothing is missing. */
  periodOf(station: Station): (typeof ProjectPeriod)[number] {
    const open = this.openMatterOf(station)
    return ProjectPeriod.find(({ id }) => id === open?.periodId) ?? ProjectPeriod[3]
  }

  /** What a project waits for. */
  noticeOf(station: Station): string {
    const open = this.openMatterOf(station)
    return open ? `${open.name}进行中，请及时上传项目资料` : '项目已成功交付'
  }

  /** Adds files to a document and takes others away. */
  publish(station: Station, subMatterId: string, publication: Publication): SubMatter | undefined {
    const find = () =>
      this.mattersOf(station)
        .flatMap(({ subMatters }) => subMatters)
        .find(({ id }) => id === subMatterId)
    const before = find()
    if (!before) return undefined
    const kept = before.fileKeys.filter((key) => !publication.removed.includes(key))
    this.published.set(subMatterId, { ...publication, fileKeys: [...kept, ...publication.added] })
    return find()
  }

  /** The schedule: a project that has just begun has none until somebody writes it. */
  scheduleOf(station: Station): PeriodTime[] {
    const written = this.times.get(station.id)
    if (written) return written
    const current = this.periodOf(station).id
    const isDone = !this.openMatterOf(station)
    const today = this.clock.today()
    return ProjectPeriod.map(({ id, label }) => {
      const end = this.endOf(station, id)
      return {
        id,
        name: label,
        expectTime: current > 1 ? dateFrom(station, end - 3) : '',
        // Some are ahead of their time.
        finishTime: isDone || id < current ? dateFrom(station, Math.min(end, today - current + id)) : '',
      }
    })
  }

  /** Writes the dates of some periods: those that are expected, or those on which they ended. */
  schedule(station: Station, field: 'expectTime' | 'finishTime', dates: ReadonlyMap<number, string>) {
    const changed = this.scheduleOf(station).map((time) => ({ ...time, [field]: dates.get(time.id) ?? time[field] }))
    this.times.set(station.id, changed)
  }

  /** The first matter that still lacks documents. */
  openMatterOf(station: Station) {
    return this.mattersOf(station).find(({ subMatters }) => subMatters.some(({ fileKeys }) => !fileKeys.length))
  }

  private phaseOf(station: Station) {
    return this.planned.includes(station) ? 'planned' : (station.systems[0]?.phase ?? 'InService')
  }

  private endOf({ systems }: Station, periodId: number): Day {
    const since = Math.min(...systems.map((system) => system.since))
    // What is still being built lies ahead of its start of operation.
    const end = dayOf(since) + PERIOD * (periodId - 3)
    return since > this.clock.now() ? end - PERIOD : end
  }

  private subMatter(station: Station, code: string, isDelivered: boolean): SubMatter {
    const { id: kindId = 0, name = code } = PROJECT_DOCUMENT_KINDS[code] ?? {}
    const id = `${station.id}${kindId}`
    const published = this.published.get(id)
    if (published) {
      const { fileKeys, businessDate, userName } = published
      return { id, code, name, fileKeys, businessDate, userName }
    }
    if (!isDelivered) return { id, code, name, fileKeys: [] }
    const position = documents.indexOf(code)
    const period = plan.find(([, , codes]) => codes.includes(code))?.[0] ?? 1
    const today = this.clock.today()
    return {
      id,
      code,
      name,
      fileKeys: [samples.pictures[position % samples.pictures.length] ?? samples.pictures[0], samples.document],
      businessDate: dateFrom(station, Math.min(today - 1, this.endOf(station, period) - 16 + position)),
      userName: '吴建松',
    }
  }
}
