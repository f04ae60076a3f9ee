import type { LoggedDevice } from '@/services/endpoints/tasks.records'
import type { HeldFile } from '@/services/uploadFiles'
import { isRoutine } from '../logs/logTypes'

/** What is written into a record of some work. Days as "YYYY-MM-DD". */
export interface LogForm {
  stationId?: string | number
  stationName?: string
  /** Known of a station that was searched for. */
  stationCode?: string
  maintainType?: number | null
  startDate: string
  endDate: string
  deviceSimpleInfoList?: readonly LoggedDevice[]
  maintainDesc?: string
  resolved: boolean
  resolvedDesc?: string
}

type Field = keyof LogForm

/** The fields that the form shows, all of which have to be filled in. */
export function fieldsOf({ maintainType, resolved }: LogForm): Field[] {
  const always: Field[] = ['stationName', 'maintainType', 'startDate', 'maintainDesc']
  if (isRoutine(maintainType)) return [...always, 'endDate']
  return [...always, 'deviceSimpleInfoList', 'resolved', ...(resolved ? (['endDate', 'resolvedDesc'] as const) : [])]
}

export const isWhole = (form: LogForm) =>
  fieldsOf(form).every((field) => {
    const value = form[field]
    return Array.isArray(value) ? value.length > 0 : value !== undefined && value !== null && value !== ''
  })

const part = (form: LogForm, fields: readonly Field[]) =>
  Object.fromEntries(fields.map((field) => [field, form[field]] as const))

/** A new record. */
export const addition = (form: LogForm) => part(form, [...fieldsOf(form), 'stationId', 'stationCode'])

const fixed: readonly Field[] = ['stationName', 'maintainType']

/** A change of a record: its station and type stay. */
export const change = (form: LogForm, id: string | number | undefined, pictureKeyList: readonly string[]) => ({
  ...part(
    form,
    fieldsOf(form).filter((field) => !fixed.includes(field)),
  ),
  id,
  pictureKeyList,
})

/** The stored pictures that stay: all but those that the user has seen and taken out. */
export function keptKeys(stored: readonly string[], shown: readonly HeldFile[], left: readonly HeldFile[]) {
  const kept = new Set(left.map(({ key }) => key))
  const removed = new Set(shown.map(({ key }) => key).filter((key) => !kept.has(key)))
  return stored.filter((key) => !removed.has(key))
}
