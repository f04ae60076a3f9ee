import { StyleSheet, View } from 'react-native'
import demand from '@/assets/img/power-use/demand.png'
import transformer from '@/assets/img/power-use/transformer.png'
import { Card } from '@/components/basic/Card'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'
import { type AnalysisProps, monthText } from './analysis'
import { compareFees } from './compareFees'
import { FeeStrategyCard } from './FeeStrategyCard'

/** Compares the two ways in which a park can pay for being connected to the grid. */
export function BasicFeeAnalysis({ stationId, month }: AnalysisProps) {
  const query = { station_id: stationId, month: monthText(month) }
  const [overview, load] = useLoad(useApi().energyEfficiency.overview, query)
  const { demandBasicFee, capacityBasicFee, stationProjCap, unifiedMetricList } = overview.data?.data ?? {}
  const { best, saved } = compareFees(demandBasicFee, capacityBasicFee) ?? {}
  return (
    <Card titleMask title="计费策略">
      <LoadFrame request={overview} onRetry={load}>
        <View style={styles.strategies}>
          <FeeStrategyCard
            img={demand}
            title="按需"
            subtitle="当月园区最大需量"
            value={demandBasicFee}
            capacity={entriesOf(unifiedMetricList).find(({ tag }) => tag === 'costLoadPower')?.value}
            save={best === 'demand' ? saved : undefined}
          />
          <FeeStrategyCard
            img={transformer}
            title="按容"
            subtitle="园区变压器总容量"
            value={capacityBasicFee}
            capacity={stationProjCap}
            save={best === 'capacity' ? saved : undefined}
          />
        </View>
      </LoadFrame>
    </Card>
  )
}

const styles = StyleSheet.create({ strategies: { gap: 15 } })
