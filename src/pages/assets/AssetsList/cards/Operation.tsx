import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import type { AssetRelationInfo } from '@/services/endpoints/assets.records'
import { entriesOf } from '@/utils/entriesOf'
import { cardStyles } from './cardStyles'
import { TodayPowerSparkline } from './TodayPowerSparkline'

interface Props extends AssetRelationInfo {
  onPress: () => void
}

const statuses: Record<string, { label: string; color: string }> = {
  break: { label: '故障', color: '#FB5154' },
  offline: { label: '离线', color: '#FFAD00' },
  stop: { label: '停机', color: '#9C9C9C' },
  online: { label: '运行', color: '#19C5B4' },
}

/** How a station runs today. */
export function Operation({ inverterStatusSummary, targetCurveInfos, onPress }: Props) {
  const [power] = entriesOf(targetCurveInfos)
  return (
    <TouchableOpacity role="link" onPress={onPress} style={[cardStyles.card, cardStyles.half]}>
      <Text style={cardStyles.title}>今日功率曲线</Text>
      <TodayPowerSparkline {...power} />
      <View style={cardStyles.divider} />
      <Text style={cardStyles.title}>设备运行</Text>
      <View style={styles.counts}>
        {entriesOf(inverterStatusSummary).map(({ status, count }) => {
          const look = statuses[status]
          if (!look || !count || count < 0) return null
          return (
            <Text key={status} style={[styles.count, { color: look.color }]}>
              {look.label} <TextNumber style={[styles.figure, { color: look.color }]}>{count}</TextNumber>
            </Text>
          )
        })}
      </View>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  counts: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 4 },
  count: { width: '50%', fontSize: 12, lineHeight: 24 },
  figure: { fontSize: 18 },
})
