import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import charge from '@/assets/img/run/charge.png'
import discharge from '@/assets/img/run/discharge.png'
import { ExpandableCard } from '@/components/basic/ExpandableCard'
import { MonitorStatCell } from '@/components/monitor/MonitorStatCell'
import { LoadFrame } from '@/components/page/LoadFrame'
import { StatusTitle } from '@/components/storage/StatusTitle'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { fixed } from '@/utils/convert'
import { s2n } from '@/utils/number'

/** What a storage takes in and gives today, and whether anything is wrong with it. */
export function StorageSystemMonitor({ id }: { id: string }) {
  const { storageMonitor } = useApi()
  const [request, load] = useLoad(storageMonitor.basicInfo, { id })
  const [status] = useLoad(storageMonitor.statusSummary, { id })
  const { todayEp, todayE, todayCycleCount, efficiency, realTimePower, soc } = request.data?.data ?? {}
  const power = s2n(realTimePower?.value)
  return (
    <ExpandableCard
      prefixIcon
      title={<StatusTitle title="系统监测" summary={status.data?.data} />}
      style={styles.card}
      expandChildren={
        <View style={styles.more}>
          <View style={styles.row}>
            <MonitorInfoLine
              label="今日循环"
              subLabel="加权"
              value={todayCycleCount?.value}
              unit="次"
              style={styles.first}
            />
            <MonitorInfoLine label="综合效率" value={efficiency?.value} unit="%" />
          </View>
          <View style={styles.row}>
            <MonitorInfoLine label="当前功率" value={power && power / 1000} unit="kW" style={styles.first} />
            <MonitorInfoLine label="SOC" value={soc?.value} unit="%" />
          </View>
        </View>
      }
    >
      <LoadFrame request={request} onRetry={load} style={styles.cells}>
        <View style={styles.row}>
          <MonitorStatCell img={charge} value={todayEp} unit="kWh" desc="今日充电量" style={styles.cell} />
          <MonitorStatCell img={discharge} value={todayE} unit="kWh" desc="今日放电量" style={styles.cell} />
        </View>
      </LoadFrame>
    </ExpandableCard>
  )
}

interface LineProps {
  label: string
  /** Says in brackets how the figure is meant. */
  subLabel?: string
  value?: number | string | null
  unit: string
  style?: StyleProp<ViewStyle>
}

/** "今日循环(加权)：0.85 次" */
const MonitorInfoLine = ({ label, subLabel, value, unit, style }: LineProps) => (
  <View style={style}>
    <Text style={styles.line}>
      {label}
      {subLabel && <Text style={styles.small}>({subLabel})</Text>}：{fixed(value)}{' '}
      <Text style={styles.small}>{unit}</Text>
    </Text>
  </View>
)

const styles = StyleSheet.create({
  card: { marginBottom: 16 },
  cells: { marginTop: 12 },
  row: { flexDirection: 'row', gap: 8 },
  cell: { paddingHorizontal: 0, backgroundColor: Colors.white },
  more: {
    gap: 12,
    paddingTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderDark,
  },
  first: { width: 180, flexShrink: 1 },
  line: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  small: { fontSize: 12, color: Colors.txtLight },
})
