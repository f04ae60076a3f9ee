import type { HeldFile } from '@/services/uploadFiles'
import { isRecord } from '@/utils/isRecord'
import { addressOf, chosenAlarms, chosenDevices, hasFixedObjects, type TaskFormState } from '../form/taskForm'
import { inGroups, picturesIn } from '../records/contents'
import { reportFields, sentReport } from '../records/dailyReport'
import { partIn, stageOf } from './taskPart'

/** A task as it was opened, and then as its form has sent it. */
export type Known = readonly [opened: TaskFormState, ...sent: TaskFormState[]]

/** The platform may send a number as a text, and nothing in several ways. */
const textOf = (value: unknown) => String(value ?? '').trim()

/** The order of a list may differ with each answer. */
const listed = (values: readonly unknown[]) => values.map(textOf).sort().join()

export const isSameId = (one: unknown, other: unknown) => textOf(one) === textOf(other)

/** What the form adds to a record by itself. */
const isOwn = (name: string, part: unknown) =>
  ['id', 'type', 'cleanTime'].includes(name) || (name === 'groupName' && /^第\d+组$/.test(textOf(part)))

const PICTURE = 'picture'

/** What somebody has written into a record, with a word for each picture: their addresses change. */
function writtenIn(record: unknown): string[] {
  if (Array.isArray(record)) return record.flatMap(writtenIn)
  if (!isRecord(record)) return [textOf(record)].filter(Boolean)
  if ('uri' in record) return [PICTURE]
  return Object.entries(record).flatMap(([name, part]) => (isOwn(name, part) ? [] : writtenIn(part)))
}

const typedRecord = ({ faultRepairContent, regularInspectionContent, powerStationCleaningContent }: TaskFormState) =>
  writtenIn([faultRepairContent, regularInspectionContent, powerStationCleaningContent])

/** Whether a processor has told something of his work. */
export const hasRecord = (form: TaskFormState) =>
  Boolean(form.processRemark) || form.processFiles.length > 0 || typedRecord(form).length > 0

/** All that an update writes over, with the pictures of who has asked for the work: he may add some elsewhere. */
function contentOf(form: TaskFormState): string[] {
  const report = sentReport(form.maintainDailyReportContent)?.pvReportContent
  return [
    form.processUserId,
    form.importanceLevel,
    form.plannedCompletionTimeType,
    form.initiateRemark,
    form.processRemark,
    form.loginUserId === form.initiateUserId && form.initiateFiles.length,
    form.processFiles.length,
    listed(typedRecord(form)),
    // An alarm that is over may leave the task by itself.
    hasFixedObjects(form) || listed([...chosenDevices(form), ...chosenAlarms(form)]),
    listed((form.maintainTaskDeviceInfos ?? []).map(({ deviceName }) => deviceName)),
    ...reportFields.filter(({ isEntered }) => isEntered).map(({ key }) => report?.[key]),
  ].map(textOf)
}

/**
 * Whether somebody has changed the task since it was opened. What this form has sent itself is no such change, though the
 * answer was lost.
 */
export function isChanged(now: TaskFormState, form: TaskFormState, [opened, ...sent]: Known): boolean {
  const known = [opened, ...sent].map(contentOf)
  if (!contentOf(now).every((text, place) => known.some((content) => content[place] === text))) return true
  // Whoever is given a task has to receive it again. To the next step of the viewer himself its stage always matters.
  const isHandedOn = partIn(form).button === '确认' && !isSameId(now.processUserId, opened.processUserId)
  return stageOf(now.taskStatus) !== stageOf(opened.taskStatus) && !isHandedOn
}

/** What processors tell in words of their own. */
const reports = [
  'processRemark',
  'faultDescription',
  'solution',
  'lossRemarks',
  'description',
  'evaluation',
  'cleaningProcessRecord',
  'problemRecord',
  'stationDefects',
  'workProgress',
  'safetyManagement',
]

/** Where their pictures stand. */
const pictureLists = ['faultRepairGroupInfos', 'cleaningGroupInfos', 'fileList']

/** The present values, but where the user has written something over the former ones. */
function merged(written: unknown, opened: unknown, now: unknown, former: readonly unknown[], name = ''): unknown {
  if (written === opened || written === now) return now
  // Where two have told something, he sees both before he sends it.
  if (reports.includes(name) && written && now && now !== opened) return `${now}\n${written}`
  // Others have added or removed pictures, too: his new ones stand after theirs.
  const isTheirs = pictureLists.includes(name) && writtenIn(now).length !== writtenIn(opened).length
  if (isTheirs && Array.isArray(written) && Array.isArray(now)) {
    const newIn = (files: HeldFile[]) => files.filter((file) => !former.includes(addressOf(file)))
    const added = name === 'fileList' ? newIn(written) : inGroups(written, newIn)
    const told = writtenIn(opened).filter((text) => text !== PICTURE)
    return [...now, ...added.filter((entry) => writtenIn(entry).some((text) => !told.includes(text)))]
  }
  if (!isRecord(written) || !isRecord(now)) return written
  // A record may have been begun by both since.
  const before = isRecord(opened) ? opened : {}
  const keys = new Set([...Object.keys(written), ...Object.keys(now)])
  return Object.fromEntries([...keys].map((key) => [key, merged(written[key], before[key], now[key], former, key)]))
}

/** The form with the task as it is now, and with what the user has written himself since it was opened. */
export function renewed(form: TaskFormState, known: Known, now: TaskFormState): TaskFormState {
  const written = contentOf(now)
  // What this form has sent itself, though the answer was lost, is nobody else's.
  const opened = known.find((before) => contentOf(before).every((text, place) => text === written[place])) ?? known[0]
  if (form === opened) return now
  const next = merged(form, opened, now, picturesIn(opened).map(addressOf)) as TaskFormState
  // Others, or he himself elsewhere, may have added pictures, too: all stay.
  for (const name of ['initiateFiles', 'processFiles'] as const) {
    if (known.some((before) => before[name].length === now[name].length)) continue
    const stored = new Set(opened[name].map(addressOf))
    next[name] = [...now[name], ...form[name].filter((picture) => !stored.has(addressOf(picture)))]
  }
  // What others have handed on is not taken back by a choice made before.
  if (!isSameId(now.processUserId, opened.processUserId)) next.processUserId = now.processUserId
  if (partIn(form).completes && !partIn(next).completes) next.keepsRecord = true
  return next
}
