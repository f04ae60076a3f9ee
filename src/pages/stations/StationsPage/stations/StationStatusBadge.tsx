import { Image, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { STATION_STATISTIC_STATUS_MAP } from '@/utils/codes/status'

/** How a station is, by its statistic status. */
export function StationStatusBadge({ code }: { code: number }) {
  const status = STATION_STATISTIC_STATUS_MAP[code]
  if (!status) return null
  return (
    <View style={[styles.badge, { backgroundColor: status.bgColor }]}>
      <Image source={status.icon} fadeDuration={0} style={styles.icon} />
      <Text style={[styles.label, { color: status.color }]}>{status.label}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 22, paddingHorizontal: 6, borderRadius: 4 },
  icon: { width: 12, height: 12 },
  label: { fontSize: 12, lineHeight: 18 },
})
