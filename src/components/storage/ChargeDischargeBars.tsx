import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { Charts } from '@/components/chart/Charts'
import { twoBarColorI, twoBarColorII } from '@/components/chart/colors'
import { fixed } from '@/utils/convert'
import { type BarSeries, getBarOption } from './barOption'

export interface ChargeDischargeDay {
  /** The label of the pair, such as "06-15", "06月" or "2026年". */
  time: string
  /** kWh */
  charging?: number | string | null
  disCharging?: number | string | null
}

/** What a storage took in and what it gave, side by side. */
export function ChargeDischargeBars({ chartData }: { chartData: readonly ChargeDischargeDay[] }) {
  const seriesData = useMemo(() => {
    const points = (energy: 'charging' | 'disCharging') =>
      chartData.map((day) => ({ value: fixed(day[energy]), time: day.time, unit: 'kWh' }))
    return [
      { name: '充电量', data: points('charging'), color: twoBarColorI },
      { name: '放电量', data: points('disCharging'), color: twoBarColorII },
    ]
  }, [chartData])
  return <ChargeDischargeBarChart seriesData={seriesData} />
}

/** Every series has a point for each column. */
export function ChargeDischargeBarChart({ seriesData }: { seriesData: readonly BarSeries[] }) {
  const option = useMemo(() => getBarOption(seriesData), [seriesData])
  return <Charts options={option} windowMountVar="windowVariable" style={styles.chart} />
}

const styles = StyleSheet.create({ chart: { height: 260 } })
