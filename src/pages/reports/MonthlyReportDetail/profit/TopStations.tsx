import { StyleSheet, View } from 'react-native'
import { RankMark } from '@/components/station/RankMark'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { TextToast } from '@/components/text/TextToast'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'

interface Props {
  /** The best first. */
  stations: readonly { name?: string | null; value: string }[]
  unit: string
}

export const TopStations = ({ stations, unit }: Props) =>
  stations.slice(0, 3).map(({ name, value }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: its place
    <View key={index} style={styles.row}>
      <RankMark rank={index + 1} style={styles.medal} />
      <View style={styles.texts}>
        <TextToast numberOfLines={1} style={styles.name}>
          {name || MISSING}
        </TextToast>
        <View style={styles.figure}>
          <TextNumberToast style={styles.value}>{value}</TextNumberToast>
          <Text style={styles.unit}>{unit}</Text>
        </View>
      </View>
    </View>
  ))

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 12 },
  medal: { width: 20, marginRight: 12 },
  texts: { flex: 1, alignItems: 'flex-start' },
  name: { fontSize: 14, lineHeight: 22, color: Colors.txtDark },
  figure: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  value: { fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: Colors.blue },
  unit: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
