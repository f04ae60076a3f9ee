import dayjs from 'dayjs'
import { plotWithin } from '@/components/chart/axes'
import { bars, barsAndLines, line } from '@/components/chart/barsAndLines'
import { verticalColor } from '@/components/chart/colors'
import { legendOf } from '@/components/chart/legend'
import { scaleAxis } from '@/components/chart/scaleAxis'
import { rowsTooltip } from '@/components/chart/tooltip'
import type { TheoryElectricRecord } from '@/services/endpoints/monitoring.records'
import { Colors } from '@/theme/colors'
import { alignTimes } from '@/utils/chartData'
import { getDateRange } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'
import { s2n } from '@/utils/number'

/** The axis of a rate of 0. */
const WHOLE = { max: 100, interval: 20 }

/** The seven days up to yesterday. */
const lastDays = () =>
  getDateRange({ start: dayjs().subtract(8, 'day'), end: dayjs().subtract(1, 'day'), format: 'YYYY-MM-DD' }).map(
    (dateTime) => ({ dateTime, value: 0 }),
  )

const colors = {
  theoretical: verticalColor(['rgba(200, 71, 115, 1)', 'rgba(77, 81, 213, 0.30)']),
  actual: verticalColor(['rgba(200, 71, 115, 0.25)', 'rgba(77, 81, 213, 1)']),
}

/** The days as bars in pairs, and the rate between them. The tapped day stands out, at first the last one. */
export function electricOption(record: TheoryElectricRecord = {}, selected?: number) {
  const { theoreticalElectricityCurves, realElectricityCurves, achievingRateCurves } = record
  const told = [theoreticalElectricityCurves, realElectricityCurves, achievingRateCurves].map((curve) =>
    entriesOf(curve),
  )
  const curves = alignTimes(told.some((curve) => curve.length > 0) ? told : told.map(lastDays))
  const [theoretical = [], actual = [], rates = []] = curves.map((curve) => curve.map(({ value }) => s2n(value) ?? 0))
  const { points: energyPoints, ...energy } = scaleAxis('kWh', theoretical, actual)
  const { points: ratePoints, ...rate } = scaleAxis('%', rates)

  const days = curves[0] ?? []
  const chosen = selected ?? days.length - 1
  const columns = days.map(({ dateTime }, index) => ({
    value: dayjs(dateTime).format('MM/DD'),
    textStyle: { color: index === chosen ? Colors.blue : '#C2C3C8' },
  }))
  const [theoreticalPoints = [], actualPoints = []] = energyPoints
  const series = {
    theoretical: bars({ name: '理论发电量', data: theoreticalPoints, color: colors.theoretical }),
    actual: bars({ name: '实际发电量', data: actualPoints, color: colors.actual }),
    rate: line({ name: '达成率', data: ratePoints[0] ?? [], selected: chosen }),
  }
  return {
    ...barsAndLines({
      columns,
      left: { ...energy, series: [series.theoretical, series.actual] },
      right: { unit: '%', ...(rates.some((value) => value > 0) ? rate : WHOLE), series: [series.rate] },
    }),
    grid: plotWithin({ top: '15%', left: 12, right: 0, bottom: 38 }),
    legend: legendOf(Object.values(series)),
    tooltip: rowsTooltip({ heading: '{label}', decimals: 2 }),
  }
}
