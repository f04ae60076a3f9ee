import type { BuildContent, BuildCycle, QuickBuildStatus, Transformer } from '@/services/endpoints/builds.records'

export const STRUCTURE_STEPS = ['设备录入', '形成拓扑', '设备挂载', '数据核查']

/** Where the platform's look at the data of a new station stands. */
export enum DataCheckStatus {
  Unclear = -1,
  NotAsked = 1,
  Checking,
  Failed,
  Passed,
  BuildFinished,
}

/** The step that the wizard shows, as the platform told it last. */
export interface Cycle {
  /** An index of `STRUCTURE_STEPS`, as is the latest one; past them all, the build is finished. */
  currStep: number
  latestStep: number
  currStatus: QuickBuildStatus
  latestStatus: QuickBuildStatus
  /** The shown step was committed before. */
  finishFlag: boolean
  /** None when it cannot be read. */
  content?: BuildContent
  dataCheckStatus: DataCheckStatus
  /** The topology may be edited. */
  write: boolean
  /** The rows of the topology as the user has changed them; they are not sent yet. */
  draft?: Transformer[]
}

/** The status with which the platform knows a step. */
export const statusOf = (step: number) => (20 + 10 * step) as QuickBuildStatus

/** Before the first device is entered a build has a status of its own. */
const stepOf = (status: QuickBuildStatus) =>
  status === 0 ? STRUCTURE_STEPS.length : Math.max(0, (status - 20) / 10) || 0

/** Nobody can do anything with an empty value or an empty entry. */
const withoutHoles = (_key: string, value: unknown) =>
  Array.isArray(value) ? value.filter(Boolean) : (value ?? undefined)

/** A step without content is one where nothing has been entered. */
function readContent(text: string | null | undefined): BuildContent | undefined {
  try {
    const content: unknown = JSON.parse(text || '{}', withoutHoles) ?? {}
    return content && typeof content === 'object' ? content : undefined
  } catch {
    return undefined
  }
}

export function dataCheckStatusOf(report: BuildContent | undefined, latestStatus: QuickBuildStatus): DataCheckStatus {
  if (latestStatus === 0) return DataCheckStatus.BuildFinished
  const { isChecking = false, isOk = false, detailList } = report ?? {}
  if (latestStatus !== 50 || (isChecking && isOk)) return DataCheckStatus.Unclear
  if (isChecking) return DataCheckStatus.Checking
  if (isOk) return DataCheckStatus.Passed
  return detailList?.length ? DataCheckStatus.Failed : DataCheckStatus.NotAsked
}

/** The wizard after a record of the platform. What the user is editing stays until its step is committed. */
export function refreshCycle(known: Cycle | undefined, record: BuildCycle): Cycle {
  const { currStatus, latestStatus, finishFlag } = record
  const lastStep = STRUCTURE_STEPS.length - 1
  // The last step also tells that the whole build is finished.
  const currStep = Math.min(stepOf(currStatus), lastStep)
  // There a report that can't be read is none: the user can ask for another.
  const content = readContent(record.content) ?? (currStep === lastStep ? {} : undefined)
  const goesOn = known?.currStep === currStep && known.finishFlag === finishFlag
  return {
    currStep,
    latestStep: stepOf(latestStatus),
    currStatus,
    latestStatus,
    finishFlag,
    content,
    dataCheckStatus: dataCheckStatusOf(content, latestStatus),
    write: goesOn ? known.write : !finishFlag,
    draft: currStep === 1 && finishFlag ? undefined : known?.draft,
  }
}
