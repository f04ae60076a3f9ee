import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Charts } from '@/components/chart/Charts'
import type { DateLevel } from '@/components/chart/labels'
import { Empty } from '@/components/page/Empty'
import { LoadingIcon } from '@/components/page/LoadingIcon'
import { getRevenueChartOption } from '@/components/revenue/getRevenueChartOption'
import type { useProfitCurves } from '@/components/revenue/useProfitCurves'
import { useLastUntilFailure } from '@/hooks/useLastUntilFailure'

interface Props {
  curves: ReturnType<typeof useProfitCurves>
  level: DateLevel
}

/** The chart of one kind of figures: another date only moves it. */
export function RevenueChart({ curves: { data, request }, level }: Props) {
  const series = useLastUntilFailure(request.data && data, request)
  const option = useMemo(() => series && getRevenueChartOption(series, level), [series, level])
  const waits = !series && request.loading
  return (
    <View style={styles.chart}>
      {/* The chart's page starts while its figures are on their way. */}
      {(option || waits) && (
        <Charts options={option ?? undefined} height={HEIGHT} autoHideToolTip windowMountVar="windowVariable" />
      )}
      {option === null && <Empty />}
      {waits && <LoadingIcon type="lottie" theme="tint" style={styles.loading} />}
    </View>
  )
}

const HEIGHT = 240

const styles = StyleSheet.create({
  chart: { height: HEIGHT, justifyContent: 'center', overflow: 'hidden' },
  loading: { position: 'absolute', alignSelf: 'center' },
})
