import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { Charts } from '@/components/chart/Charts'
import { Empty } from '@/components/page/Empty'
import { LoadFrame } from '@/components/page/LoadFrame'
import { LoadingIcon } from '@/components/page/LoadingIcon'
import { useLoad } from '@/hooks/useLoad'
import type { PfCurveData } from '@/services/endpoints/gates.records'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'
import { MonthRangePicker } from './MonthRangePicker'
import type { MonthRange } from './months'
import { trendOptions } from './trendOptions'

interface Props {
  stationId?: string | number
  nodeId?: string
  monRange: MonthRange
  setMonRange: (range: MonthRange) => void
}

/** The power factor of a gate by month, or by day of a single month. */
export function PfHistoryChart({ stationId, nodeId, monRange, setMonRange }: Props) {
  const [startMonthTime, endMonthTime] = monRange
  const [request, load] = useLoad(
    useApi().powerFactor.powerFactorMonthStationGridCurveV2,
    nodeId ? { stationId, gridNodeId: nodeId, startMonthTime, endMonthTime } : null,
  )
  return (
    <Card
      titleMask
      title="历史功率因数"
      style={styles.card}
      options={[<MonthRangePicker key="range" value={monRange} onChange={setMonRange} />]}
    >
      <LoadFrame request={request} onRetry={load}>
        <View style={styles.chart}>
          {request.data && <Trend curve={request.data.data} />}
          {!nodeId && <Empty />}
          {request.loading && !request.data && <LoadingIcon type="lottie" theme="tint" style={styles.loading} />}
        </View>
      </LoadFrame>
    </Card>
  )
}

function Trend({ curve }: { curve?: PfCurveData | null }) {
  const option = useMemo(() => (entriesOf(curve?.pfList).length ? trendOptions(curve) : undefined), [curve])
  return option ? <Charts options={option} height={HEIGHT} windowMountVar="windowVariable" /> : <Empty />
}

const HEIGHT = 250

const styles = StyleSheet.create({
  card: { borderRadius: 12 },
  chart: { height: HEIGHT, justifyContent: 'center' },
  loading: { alignSelf: 'center' },
})
