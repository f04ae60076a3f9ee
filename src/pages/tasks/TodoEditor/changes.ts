import { isRecord } from '@/utils/isRecord'
import { addressOf, chosenAlarms, chosenDevices, hasFixedObjects, type TaskFormState } from '../form/taskForm'
import { reportFields, sentReport } from '../records/dailyReport'
import { partIn, stageOf } from './taskPart'

/** A task as it was opened, and then as its form has sent it. */
export type Known = readonly [opened: TaskFormState, ...sent: TaskFormState[]]

/** The platform may send a number as a text, and nothing in several ways. */
const textOf = (value: unknown) => String(value ?? '').trim()

/** The order of a list may differ with each answer. */
const listed = (values: readonly unknown[]) => values.map(textOf).sort().join()

export const isSameId = (one: unknown, other: unknown) => textOf(one) === textOf(other)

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

/** The present values, but where the user has written something over the former ones. */
function merged(written: unknown, opened: unknown, now: unknown): unknown {
  if (written === opened) return now
  if (!isRecord(written) || !isRecord(opened) || !isRecord(now)) return written
  const keys = new Set([...Object.keys(written), ...Object.keys(now)])
  return Object.fromEntries([...keys].map((key) => [key, merged(written[key], opened[key], now[key])]))
}

/** The form with the task as it is now, and with what the user has written himself since it was opened. */
export function renewed(form: TaskFormState, known: Known, now: TaskFormState): TaskFormState {
  const [opened] = known
  if (form === opened) return now
  const next = merged(form, opened, now) as TaskFormState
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
