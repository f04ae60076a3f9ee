import dayjs from 'dayjs'
import { bars, barsAndLines } from '@/components/chart/barsAndLines'
import { scaleAxis } from '@/components/chart/scaleAxis'
import type { DayPoint } from '@/services/endpoints/devices.records'
import { alignTimes } from '@/utils/chartData'
import { withDecimals } from '@/utils/number'

const DAYS = 7
const DATE = 'YYYY-MM-DD'

const dateAgo = (days: number) => ({ dateTime: dayjs().subtract(days, 'day').format(DATE) })

/** Brings lists of daily figures to the same days, in order. Days of the last week that none of them has are added. */
function alignDays(lists: readonly (readonly DayPoint[])[]) {
  const dated = lists.map((list) => list.map((point) => ({ ...point, dateTime: dayjs(point.dateTime).format(DATE) })))
  const isWhole = lists.every(({ length }) => length === DAYS)
  const week = isWhole ? [] : Array.from({ length: DAYS }, (_, days) => dateAgo(days))
  return alignTimes([...dated, week]).slice(0, lists.length)
}

interface WeekChart {
  unit: string
  series: { name: string; points: readonly DayPoint[]; color: object }[]
  /** The tapped day, by its place. Until there is one, the day so long ago is marked. */
  selected?: number
  markedAgo?: number
}

/** A bar for each day and series. */
export function weekBars({ unit, series, selected, markedAgo = 0 }: WeekChart) {
  const aligned = alignDays(series.map(({ points }) => points))
  const days = aligned[0]?.map(({ dateTime }) => dateTime) ?? []
  const marked = selected ?? days.indexOf(dateAgo(markedAgo).dateTime)
  const texts = aligned.map((points) => points.map(({ value }) => withDecimals(Number(value))))
  const { points, ...axis } = scaleAxis(unit, ...texts)
  return barsAndLines({
    columns: days.map((day, place) => ({
      value: dayjs(day).format('MM/DD'),
      textStyle: { color: place === marked ? '#824CAA' : '#BBC1CA' },
    })),
    left: {
      ...axis,
      series: series.map(({ name, color }, place) => ({
        ...bars({ name, data: points[place] ?? [], color }),
        itemStyle: { borderRadius: 2, color },
        barGap: '40%',
        emphasis: { itemStyle: { shadowBlur: 10, shadowColor: 'rgba(0,0,0,0.3)' } },
      })),
    },
  })
}
