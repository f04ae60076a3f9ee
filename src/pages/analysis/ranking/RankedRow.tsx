import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { RankMark } from '@/components/station/RankMark'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'

interface Props {
  rank?: number | null
  title?: string | null
  /** The system, where a station is ranked by one of them. */
  tag?: string
  value: string
  unit: string
  onPress: () => void
}

/** A station in a ranking. */
export function RankedRow({ rank, title, tag, value, unit, onPress }: Props) {
  return (
    <TouchableOpacity role="link" onPress={onPress} style={styles.row}>
      <RankMark rank={rank} style={styles.rank} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {title || MISSING}
        </Text>
        {tag !== undefined && (
          <Text numberOfLines={1} style={styles.tag}>
            {tag}
          </Text>
        )}
        <View style={styles.figure}>
          <TextNumberToast style={styles.value}>{value}</TextNumberToast>
          <Text style={styles.unit}>{unit}</Text>
        </View>
      </View>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingVertical: 16,
    paddingRight: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#F2F2F2',
  },
  rank: { alignSelf: 'flex-start' },
  texts: { flex: 1, alignItems: 'flex-start' },
  title: { fontSize: 14, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  tag: {
    marginTop: 4,
    paddingHorizontal: 6,
    borderRadius: 2,
    fontSize: 12,
    lineHeight: 20,
    color: Colors.txtLight,
    backgroundColor: Colors.bgDark,
    overflow: 'hidden',
  },
  figure: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8, marginTop: 6 },
  value: { fontSize: 24, lineHeight: 30, fontWeight: 'bold', color: Colors.txtDark },
  unit: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
