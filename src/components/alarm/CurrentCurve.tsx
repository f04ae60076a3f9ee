import dayjs, { type ConfigType } from 'dayjs'
import { useEffect, useEffectEvent, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { CurrentCurveChart } from './CurrentCurveChart'
import { toChartData } from './current-curve/chartOption'

interface Props {
  deviceId?: string
  /** The number of the PV string. */
  tags?: number | string
  /** The curve shows the day of this moment unless a range is given. */
  warningTime?: string
  /** First and last day. */
  dateRange?: readonly [ConfigType, ConfigType]
}

const FORMAT = 'YYYY-MM-DD HH:mm:ss'

/** The current of one PV string. While it is unknown there is nothing to see. */
export function CurrentCurve({ deviceId, tags, warningTime, dateRange }: Props) {
  const [{ data: answer }, run] = useRequest(useApi().alarmStatic.curves, { parallel: false })
  const load = useEffectEvent(async () => {
    const [first, last] = (dateRange ?? [warningTime, warningTime]).map((day) => dayjs(day || null))
    if (!deviceId || !first?.isValid() || !last?.isValid()) return
    const beginDateTime = first.startOf('day').format(FORMAT)
    const endDateTime = last.endOf('day').format(FORMAT)
    try {
      await run({ deviceId, tags: `i${tags}`, beginDateTime, endDateTime })
    } catch (error) {
      console.log('No current curve:', error)
    }
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another device or range loads anew
  useEffect(() => {
    void load()
  }, [deviceId, dateRange])

  const chartData = useMemo(() => answer?.data?.sectionDate && toChartData(answer.data), [answer])
  if (!deviceId) return null
  return (
    <View style={styles.area}>
      {chartData?.xAxis.length && chartData.series.length ? <CurrentCurveChart chartData={chartData} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({ area: { marginTop: 16 } })
