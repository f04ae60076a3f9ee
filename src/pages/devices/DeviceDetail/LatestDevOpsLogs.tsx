import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import type { DevOpsLogRecord } from '@/services/endpoints/tasks.records'
import { Colors } from '@/theme/index'
import { MISSING } from '@/utils/number'

const MAINTAIN_TYPE_LABELS: Readonly<Record<number, string>> = {
  100: '故障检修',
  200: '设备更换',
  300: '设备清洗',
  400: '定期巡检',
  500: '其他',
}

/** The latest work on a device. */
export const LatestDevOpsLogs = ({ sourceData }: { sourceData: readonly DevOpsLogRecord[] }) =>
  sourceData.map((log, place) => (
    <View key={log.id} style={place > 0 && styles.next}>
      <View style={styles.row}>
        <Text style={styles.text}>任务类型：{typeOf(log)}</Text>
        <Text style={[styles.text, { color: log.resolved ? Colors.green : Colors.red }]}>{log.resolvedStr}</Text>
      </View>
      <View style={styles.row}>
        <Text numberOfLines={1} style={[styles.text, styles.person]}>
          负责人：{log.creator || MISSING}
        </Text>
        <Text style={styles.text}>{[log.startTime, log.endTime].filter(Boolean).join('~')}</Text>
      </View>
    </View>
  ))

const typeOf = ({ maintainType = 0, maintainTypeName }: DevOpsLogRecord) =>
  MAINTAIN_TYPE_LABELS[maintainType] ?? maintainTypeName ?? MISSING

const styles = StyleSheet.create({
  next: { marginTop: 16, paddingTop: 16, borderTopWidth: 0.5, borderTopColor: '#EAEAEA' },
  row: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 20 },
  text: { fontSize: 14, lineHeight: 24, color: Colors.txtLight },
  person: { flexShrink: 1 },
})
