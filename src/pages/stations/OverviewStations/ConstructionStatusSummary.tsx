import { Image, StyleSheet, View } from 'react-native'
import building from '@/assets/img/station-run/building.png'
import debugging from '@/assets/img/station-run/debugging.png'
import running from '@/assets/img/station-run/running.png'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import type { ConstructionStatistics } from '@/services/endpoints/assets.records'
import { Colors } from '@/theme'
import { convertPower } from '@/utils/convert'
import { MISSING } from '@/utils/number'
import { stateColors } from './arcs'

const states = [
  { key: 'running', label: '运行中', picture: running },
  { key: 'constructing', label: '建设中', picture: building },
  { key: 'debugging', label: '调试中', picture: debugging },
] as const

/** Capacity and number of the stations in each state of construction. */
export const ConstructionStatusSummary = ({ data }: { data?: ConstructionStatistics | null }) => (
  <View style={styles.lines}>
    {states.map(({ key, label, picture }) => {
      const [capacity, unit] = convertPower(data?.[key]?.powerCapacity)
      const color = stateColors[key]
      return (
        <View key={key} style={styles.line}>
          <Image source={picture} fadeDuration={0} style={styles.picture} />
          <Text style={styles.label}>{label}</Text>
          <TextNumberToast style={styles.capacity}>{capacity}</TextNumberToast>
          <Text style={styles.unit}>{unit}</Text>
          <View style={[styles.badge, { backgroundColor: `${color}1F` }]}>
            <TextNumberToast style={[styles.count, { color }]}>{data?.[key]?.count ?? MISSING}</TextNumberToast>
            <Text style={[styles.count, { color }]}>座</Text>
          </View>
        </View>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  lines: { flex: 1, height: 110, justifyContent: 'space-around' },
  line: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: 15, height: 15, marginRight: 4 },
  label: { marginRight: 'auto', fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  capacity: { fontSize: 16, lineHeight: 20, color: Colors.txtDark },
  unit: { marginLeft: 2, fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  badge: { flexDirection: 'row', marginLeft: 6, paddingHorizontal: 4, borderRadius: 2 },
  count: { fontSize: 12, lineHeight: 18 },
})
