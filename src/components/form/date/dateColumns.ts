import dayjs from 'dayjs'

export type DateMode = 'year' | 'month' | 'date' | 'time' | 'datetime'

export interface DateLimits {
  min: Date
  max: Date
}

type Unit = 'year' | 'month' | 'date' | 'hour' | 'minute'

/** From the largest: a limit bounds a unit only while all larger ones stand at it. */
const units: readonly Unit[] = ['year', 'month', 'date', 'hour', 'minute']

const shownUnits: Record<DateMode, readonly Unit[]> = {
  year: ['year'],
  month: ['year', 'month'],
  date: ['year', 'month', 'date'],
  time: ['hour', 'minute'],
  datetime: units,
}

const names: Record<Unit, string> = { year: '年', month: '月', date: '日', hour: '时', minute: '分' }

export interface DateColumn {
  unit: Unit
  /** Of the unit, such as "月". */
  name: string
  rows: string[]
  /** The row of the date. */
  index: number
  /** The date that another row gives, within the limits. */
  turnedTo(index: number): Date
}

export const within = (date: Date, { min, max }: DateLimits): Date => (date < min ? min : date > max ? max : date)

/** The columns by which a date, itself within the limits, can be changed. */
export function dateColumns(date: Date, mode: DateMode, limits: DateLimits): DateColumn[] {
  const [now, min, max] = [dayjs(date), dayjs(limits.min), dayjs(limits.max)]
  const last: Record<Unit, number> = { year: 9999, month: 11, date: now.daysInMonth(), hour: 23, minute: 59 }
  let atMin = true
  let atMax = true
  const columns = units.map((unit) => {
    const value = now.get(unit)
    const from = atMin ? min.get(unit) : unit === 'date' ? 1 : 0
    const to = atMax ? max.get(unit) : last[unit]
    atMin &&= value === min.get(unit)
    atMax &&= value === max.get(unit)
    const text = (each: number) => `${String(unit === 'month' ? each + 1 : each).padStart(2, '0')}${names[unit]}`
    return {
      unit,
      name: names[unit],
      rows: Array.from({ length: to - from + 1 }, (_, index) => text(from + index)),
      index: value - from,
      turnedTo: (index: number) => within(now.set(unit, from + index).toDate(), limits),
    }
  })
  return columns.filter(({ unit }) => shownUnits[mode].includes(unit))
}
