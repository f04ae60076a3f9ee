import { StyleSheet, View } from 'react-native'
import { StatusTag } from '@/components/text/StatusTag'
import { STATION_STATISTIC_STATUS_MAP } from '@/utils/codes/status'
import type { PerWorkspace } from '@/workspace/types'
import { useWorkspace } from '@/workspace/useWorkspace'
import { StationStatusColorMap, StationStatusTextColorMap, shownStatuses } from './stationStatusMaps'

/** All that is wrong with a station, in a word each. */
export function FaultTags({ statuses }: { statuses?: readonly number[] }) {
  const { id: workspace } = useWorkspace()
  const shown = shownStatuses[workspace].filter((status) => statuses?.includes(status))
  if (shown.length === 0) return null
  return (
    <View style={styles.row}>
      {shown.map((status) => (
        <StatusTag
          key={status}
          text={STATION_STATISTIC_STATUS_MAP[status]?.label}
          color={StationStatusTextColorMap[status]}
          backgroundColor={StationStatusColorMap[workspace][status]}
          {...looks[workspace]}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 12 },
  tinted: { overflow: 'hidden', padding: 0, borderRadius: 4 },
  tintedText: { padding: 4, backgroundColor: 'rgba(255, 72, 72, 0.08)' },
  framed: { borderWidth: 1, borderRadius: 6 },
})

const looks: PerWorkspace<object> = {
  '3.0': { containStyle: styles.tinted, textStyle: styles.tintedText },
  '2.0': { containStyle: styles.framed },
}
