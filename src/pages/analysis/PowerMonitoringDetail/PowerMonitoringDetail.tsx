import { ScrollView, StyleSheet } from 'react-native'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { useParams } from '@/hooks/useParams'
import type { PfGridNode } from '@/services/endpoints/monitoring.records'
import { Colors } from '@/theme'
import { NodeSwitch } from './NodeSwitch'
import { PfAdjustRecords } from './PfAdjustRecords'
import { PfHistoryChart } from './PfHistoryChart'
import { PfMonthSummaryCard } from './PfMonthSummaryCard'
import { useGates } from './useGates'

export interface PowerMonitoringParams {
  stationId?: string | number
  /** The gate that is shown first. */
  nodeId?: string | number
  /** Of that gate, as the opener knows it. */
  powerFactorData?: Omit<PfGridNode, 'powerFactor'> & {
    powerFactor?: number | string | null
    pfEvaluation?: number | null
  }
  /** All gates that the opener shows. */
  cardList?: readonly PfGridNode[]
}

/** The power factor of a station at its gates, one at a time: now, over some months, and what improved it. */
export default function PowerMonitoringDetail() {
  const { stationId, nodeId, powerFactorData } = useParams<'PowerMonitoringDetail'>()
  const { gates, gateId, choose, range, setRange, request, load } = useGates(stationId, nodeId)
  const subject = { stationId, nodeId: gateId, monRange: range }

  return (
    <PageContainer
      title="关口功率因数监测"
      safeAreaShown
      backgroundColor={Colors.bgLight}
      headerRight={<NodeSwitch gates={gates} value={gateId} onChange={choose} onMissing={load} />}
    >
      {!stationId && <Empty />}
      {stationId && !gates && !gateId && <LoadState request={request} onRetry={load} />}
      {stationId && (gates || gateId) && (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
          <PfMonthSummaryCard {...subject} nodeOptions={gates} pfEvaluation={powerFactorData?.pfEvaluation} />
          <PfHistoryChart {...subject} setMonRange={setRange} />
          <PfAdjustRecords {...subject} />
        </ScrollView>
      )}
    </PageContainer>
  )
}

const styles = StyleSheet.create({ page: { padding: 16 } })
