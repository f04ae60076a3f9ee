import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { GateFigures } from '@/components/gate/GateFigures'
import { PowerAlarm } from '@/components/gate/PowerAlarm'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme/index'
import { entriesOf } from '@/utils/entriesOf'
import { type AnalysisProps, monthText } from './analysis'

/** Which gates of a park miss the power factor that is asked for, and so cost a penalty. */
export function PowerFactorFeeAnalysis({ stationId, month }: AnalysisProps) {
  const [detail, load] = useLoad(useApi().pfV3.detail, { stationId, monthTime: monthText(month) })
  const nodes = entriesOf(detail.data?.data?.pfAdjustGridNodeBoList)
  return (
    <Card titleMask title="功率因数">
      <LoadFrame request={detail} onRetry={load} style={!detail.data && styles.place}>
        {nodes.map((node, index) => (
          <View key={node.gridNodeId ?? index} style={index > 0 && styles.next}>
            <PowerAlarm detail={node} />
            <GateFigures name={`关口点${index + 1}：`} node={node} standard={node.pfBefore} style={styles.figures} />
          </View>
        ))}
      </LoadFrame>
    </Card>
  )
}

const styles = StyleSheet.create({
  place: { minHeight: 80, justifyContent: 'center' },
  next: { marginTop: 10, paddingTop: 10, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.borderLight },
  figures: { marginLeft: 14 },
})
