import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { useNavigate } from '@/hooks/useNavigate'
import { useSource } from '@/hooks/useSource'
import { Colors } from '@/theme'
import { getThirtyDays } from '@/utils/dates'
import { withDecimals } from '@/utils/number'
import { useWorkspace } from '@/workspace/useWorkspace'
import type { CardProps } from '../types'
import { HealthDial } from './HealthDial'
import { HealthHelp } from './HealthHelp'
import { runHealth } from './runHealth'

/** How well a site ran in the last thirty days, beside others of its region. */
export function RunHealthCard({ id, stationId }: CardProps) {
  const navigate = useNavigate()
  const isSystem = useWorkspace().id === '3.0'
  const [health, request, load] = useSource(runHealth, id ? { id } : null)
  const { unsupported = [] } = health ?? {}

  const openDetail = () => {
    const [beginDate, endDate] = getThirtyDays()
    navigate('InefficientPowerGenerationDetail', {
      ...(isSystem && { systemId: id }),
      stationId,
      stationName: health?.stationName,
      beginDate,
      endDate,
      address: health?.region,
    })
  }

  return (
    <Card
      titleMask
      title={
        <View style={styles.title}>
          <Text role="heading" style={styles.heading}>
            近30天运行健康度
          </Text>
          <HealthHelp />
        </View>
      }
    >
      <LoadFrame request={request} onRetry={load}>
        <TouchableOpacity role="link" disabled={!isSystem && !health} onPress={openDetail} style={styles.body}>
          <HealthDial health={health} />
          {health && (
            <View style={styles.figures}>
              {!unsupported.includes('equivalentHours') && (
                <Figure label="等效发电小时数：" value={health.hours} unit="h" />
              )}
              {!unsupported.includes('performanceRatio') && (
                <Figure
                  label="系统效率(PR)："
                  value={health.performanceRatio === undefined ? undefined : 100 * health.performanceRatio}
                  unit="%"
                />
              )}
            </View>
          )}
        </TouchableOpacity>
      </LoadFrame>
    </Card>
  )
}

const Figure = ({ label, value, unit }: { label: string; value?: number; unit: string }) => (
  <View style={styles.figure}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.amount}>
      <TextNumberToast style={styles.value}>{withDecimals(value)}</TextNumberToast>
      <Text style={styles.unit}>{unit}</Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  heading: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  body: { flexDirection: 'row', alignItems: 'flex-end', paddingLeft: 20 },
  figures: { flex: 1, gap: 4, marginLeft: 30 },
  figure: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  amount: { flexDirection: 'row', alignItems: 'baseline' },
  label: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  value: { fontSize: 20, lineHeight: 26, color: Colors.txtDark },
  unit: { marginLeft: 2, fontSize: 10, color: Colors.txtLight },
})
