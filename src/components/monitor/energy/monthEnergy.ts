import dayjs from 'dayjs'
import { line } from '@/components/chart/barsAndLines'
import { twoBarColorI, twoBarColorII, verticalColor } from '@/components/chart/colors'
import { source } from '@/hooks/useSource'
import type { CurvePoint } from '@/services/endpoints/assets.records'
import { groups } from '@/services/endpoints/groups'
import type { StationMonthEnergy, SystemMonthEnergy } from '@/services/endpoints/pvMonitor.records'
import { getMoment } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'
import { keyBy } from '@/utils/keyBy'
import { s2n } from '@/utils/number'
import { type EnergyLook, energyBars, energyOption, energyScale } from './energyBars'

type Site = { id: string | number }

/** kWh, and the efficiency in percent. */
export type MonthEnergy = Omit<StationMonthEnergy, 'unsupportedTags'>

export interface Months {
  months: readonly MonthEnergy[]
  /** The figures that are not known of any month. */
  unsupported: readonly string[]
}

function monthsOfSystem(curves: SystemMonthEnergy): Months {
  const byMonth = (points?: readonly CurvePoint[]) =>
    keyBy(
      entriesOf(points).map(({ dateTime, value }) => ({ month: getMoment(dateTime, 'YYYY-MM'), value })),
      'month',
    )
  const guaranteed = byMonth(curves.assessmentECurves?.curves)
  const theoretical = byMonth(curves.theoryECurves?.curves)
  const efficiency = byMonth(curves.systemEfficiencyCurves?.curves)
  const months = Object.values(byMonth(curves.realECurves?.curves)).map(({ month, value }) => ({
    month,
    actualE: value,
    guaranteeE: guaranteed[month]?.value,
    theoreticalE: theoretical[month]?.value,
    systemEfficiency: efficiency[month]?.value,
  }))
  return { months, unsupported: [] }
}

/** This year from January on; nothing was made in months of which the platform says nothing. */
function monthsOfStation(entries: readonly StationMonthEnergy[]): Months {
  const known = keyBy(entries, 'month')
  const months = Array.from({ length: dayjs().month() + 1 }, (_, index) => {
    const month = dayjs().startOf('year').month(index).format('YYYY-MM')
    const entry = known[month]
    return { month, ...entry, systemEfficiency: 100 * (s2n(entry?.systemEfficiency) ?? 0) }
  })
  return { months, unsupported: entries[0]?.unsupportedTags ?? [] }
}

export const monthEnergy = {
  '3.0': source(groups['3.0'].pvMonitor.eMonth, ({ id }: Site) => ({ systemId: id }), monthsOfSystem),
  '2.0': source(
    groups['2.0'].stationDetail.progresses,
    ({ id }: Site) => ({ stationId: id }),
    ({ dataList }) => monthsOfStation(entriesOf(dataList)),
  ),
}

const modes = {
  /** What was made beside what is guaranteed, … */
  assessment: [
    { key: 'guaranteeE', name: '考核发电量', color: twoBarColorI },
    { key: 'actualE', name: '实际发电量', color: twoBarColorII },
  ],
  /** … or beside what the sun allowed, with the efficiency. */
  theoretical: [
    { key: 'actualE', name: '月发电量', color: twoBarColorI },
    { key: 'theoreticalE', name: '理论发电量', color: twoBarColorII },
  ],
} as const

export type MonthMode = keyof typeof modes

export interface MonthLook extends EnergyLook {
  /** The figures that set the scale: those on show, or always the actual and the theoretical ones. */
  scaleFrom: 'shown' | 'theoretical'
  labels: Record<MonthMode, string>
  legend: Record<MonthMode, object>
  ratio: { unit: string; max?: number; interval?: number; marksPoints: boolean }
}

export function monthOption({ months, unsupported }: Months, mode: MonthMode, look: MonthLook, selected: number) {
  const isKnown = (key: string) => !unsupported.includes(key)
  const scaled = modes[look.scaleFrom === 'shown' ? mode : 'theoretical']
  const figuresOf = (series: typeof scaled) => series.flatMap(({ key }) => months.map((month) => month[key]))
  const scale = energyScale(figuresOf(scaled))
  const option = energyOption({
    labels: months.map(({ month }) => getMoment(month, look.labels[mode])),
    selected,
    scale,
    figures: figuresOf(modes[mode]),
    series: modes[mode]
      .filter(({ key }) => isKnown(key))
      .map(({ key, ...series }) => energyBars({ ...series, values: months.map((month) => month[key]) }, scale, look)),
    right:
      mode === 'theoretical' && isKnown('systemEfficiency')
        ? { ...look.ratio, unit: 'PR', series: [efficiencyLine(months, look, selected)] }
        : undefined,
  })
  return { ...option, legend: { ...option.legend, ...look.legend[mode] } }
}

function efficiencyLine(months: readonly MonthEnergy[], { ratio }: MonthLook, selected: number) {
  const data = months.map(({ systemEfficiency }) => {
    const value = s2n(systemEfficiency)?.toFixed(2) ?? 0
    return { value, rows: [{ value, unit: ratio.unit }] }
  })
  const color = verticalColor(['rgba(199, 71, 116, 1)', 'rgba(79, 81, 212, 1)'])
  const series = line({ name: '系统效率(PR)', data, color, selected })
  return ratio.marksPoints ? series : { ...series, data, symbolSize: 6 }
}
