import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { STATION_STATISTIC_STATUS_MAP } from '@/utils/codes/status/station'
import { statuAndPropertyMap } from './stationStatus'

export interface StatusCount {
  status: number
  count: number
}

interface Props {
  summaries: readonly StatusCount[]
  selected: number
  onSelect: (chosen: StatusCount) => void
}

/** How many stations are in each kind of trouble. */
export function StatusChips({ summaries, selected, onSelect }: Props) {
  const known = summaries.filter(({ status }) => status in statuAndPropertyMap)
  return (
    <View role="tablist" style={styles.row}>
      {known.map((summary) => {
        const active = summary.status === selected
        return (
          <TouchableOpacity
            key={summary.status}
            role="tab"
            aria-selected={active}
            activeOpacity={0.7}
            onPress={() => onSelect(summary)}
            style={[styles.chip, active && styles.active]}
          >
            <Text style={[homeCardStyles.figure, homeCardStyles.error, styles.count]}>{summary.count}</Text>
            <Text style={[styles.label, active && styles.activeLabel]}>
              {STATION_STATISTIC_STATUS_MAP[summary.status]?.label}
            </Text>
          </TouchableOpacity>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginTop: 16 },
  chip: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: Colors.bgLight,
    borderRadius: 8,
    backgroundColor: Colors.bgLight,
  },
  active: { borderColor: '#FF4F45', backgroundColor: '#FFF3F2' },
  count: { fontSize: 20, lineHeight: 24 },
  label: { marginTop: 2, fontSize: 12, lineHeight: 16, color: Colors.txtLight },
  activeLabel: { fontWeight: 'bold', color: Colors.txtDark },
})
