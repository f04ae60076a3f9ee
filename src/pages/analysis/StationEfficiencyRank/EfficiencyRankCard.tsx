import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { RankMark } from '@/components/station/RankMark'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { useConvert } from '@/hooks/useConvert'
import type { RankedStation } from '@/services/endpoints/efficiency.records'
import { Colors, toTheRight } from '@/theme'
import { isNumber, MISSING, shareOf } from '@/utils/number'
import { writeRatio } from '../health/texts'

interface Props {
  station: RankedStation
  style?: StyleProp<ViewStyle>
}

/** A station by how much it makes of the sun. */
export function EfficiencyRankCard({ station, style }: Props) {
  const { stationName, ranking, averagePR, actualE, efficiencyInfo } = station
  const [energy, unit] = useConvert().generateTenConvert(actualE)
  const share = isNumber(averagePR) ? shareOf(Number(averagePR), 1) : 0
  return (
    <View style={[styles.row, style]}>
      <RankMark rank={ranking} hasMedals={efficiencyInfo?.type === 'excellent'} style={styles.rank} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {stationName || MISSING}
        </Text>
        <View style={styles.figures}>
          <Figure label="PR：" value={writeRatio(averagePR)} unit="%" />
          <Figure label="实际发电：" value={energy} unit={` ${unit}`} />
        </View>
        <View role="progressbar" aria-valuemax={100} aria-valuenow={100 * share} style={styles.track}>
          <LinearGradient
            colors={['#D2CFF1', '#C84773']}
            {...toTheRight}
            style={[styles.fill, { width: `${100 * share}%` }]}
          />
        </View>
      </View>
    </View>
  )
}

const Figure = ({ label, value, unit }: { label: string; value: string; unit: string }) => (
  <View style={styles.figure}>
    <Text style={styles.small}>{label}</Text>
    <TextNumberToast style={styles.value}>{value}</TextNumberToast>
    <Text style={styles.small}>{unit}</Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 14 },
  rank: { alignSelf: 'flex-start', width: 30, marginRight: 8 },
  texts: { flex: 1, gap: 6 },
  name: { fontSize: 14, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  figures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
  figure: { flexDirection: 'row', alignItems: 'baseline' },
  small: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  value: { fontSize: 14, lineHeight: 18, color: Colors.txtDark },
  track: { height: 6, borderRadius: 3, backgroundColor: '#F8ECF2', overflow: 'hidden' },
  fill: { height: 6, borderRadius: 3 },
})
