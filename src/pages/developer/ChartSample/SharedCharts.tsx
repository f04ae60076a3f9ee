import dayjs from 'dayjs'
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { bars, barsAndLines } from '@/components/chart/barsAndLines'
import { Charts } from '@/components/chart/Charts'
import { singleBarColor } from '@/components/chart/colors'
import { axisLabelColorEnum, axisLabelFormatterEnum } from '@/components/chart/labels'
import { rowsTooltip } from '@/components/chart/tooltip'
import { DateStepper } from '@/components/form/DateStepper'
import { getRevenueChartOption } from '@/components/revenue/getRevenueChartOption'
import { type RequestType, requestTagsEnum } from '@/components/revenue/metrics'
import { toCurveSeries } from '@/components/revenue/useProfitCurves'

const kinds: { title: string; type: RequestType; sizes: number[] }[] = [
  { title: '光伏收益', type: 'pvProfit', sizes: [5200, 7400, 0.42] },
  { title: '光伏电量', type: 'pvE', sizes: [8200, 3100, 0.78] },
  { title: '储能收益，有亏损', type: 'storageProfit', sizes: [900, 1400, -320] },
]

/** The options that several features draw, with the seven days up to the chosen one. */
export function SharedCharts() {
  const [date, setDate] = useState(() => new Date())
  const days = useMemo(
    () =>
      Array.from({ length: 7 }, (_, day) =>
        dayjs(date)
          .add(day - 6, 'day')
          .format('YYYY-MM-DD 00:00:00'),
      ),
    [date],
  )
  return (
    <View style={styles.list}>
      <DateStepper showStep value={date} maxDate={new Date()} onChange={setDate} />
      {kinds.map((kind) => (
        <RevenueChart key={kind.type} {...kind} days={days} />
      ))}
      <Generation days={days} />
    </View>
  )
}

const waves = [0.8, 1, 0.6, 0.9, 0.3, 0.7, 0.85]

function RevenueChart({ title, type, sizes, days }: (typeof kinds)[number] & { days: string[] }) {
  const [selected, setSelected] = useState(0)
  const option = useMemo(() => {
    const series = requestTagsEnum[type].map((tag, place) =>
      toCurveSeries({
        tag,
        curves: days.map((dateTime, day) => ({ dateTime, value: (sizes[place] ?? 0) * (waves[day] ?? 0) })),
      }),
    )
    return getRevenueChartOption(series, 'day', selected) ?? undefined
  }, [type, sizes, days, selected])
  return (
    <Card titleMask title={title}>
      <Charts options={option} height={200} windowMountVar="windowVariable" onSelected={setSelected} />
    </Card>
  )
}

/** Bars alone, one of them still missing. */
function Generation({ days }: { days: string[] }) {
  const option = useMemo(
    () => ({
      ...barsAndLines({
        columns: days,
        columnLabel: { formatter: axisLabelFormatterEnum.day, color: axisLabelColorEnum.day },
        left: {
          unit: 'kWh',
          max: 60,
          interval: 12,
          series: [
            bars({
              name: '日发电量',
              color: singleBarColor,
              data: days.map((_, day) => ({ value: day === 4 ? null : 57 * (waves[day] ?? 0), unit: 'kWh' })),
            }),
          ],
        },
      }),
      tooltip: rowsTooltip({ heading: 'MM/DD', notice: true, decimals: 2 }),
    }),
    [days],
  )
  return (
    <Card titleMask title="日发电量">
      <Charts options={option} height={200} windowMountVar="windowVariable" />
    </Card>
  )
}

const styles = StyleSheet.create({ list: { gap: 12, padding: 16 } })
