import { StyleSheet, View } from 'react-native'
import { RankMark } from '@/components/station/RankMark'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { useNavigate } from '@/hooks/useNavigate'
import type { PerformanceRankEntry } from '@/services/endpoints/home.records'
import { Colors } from '@/theme'
import { getNumber, withDecimals } from '@/utils/number'
import { TopicCard } from './TopicCard'

/** The stations that have made the most of this month's sun. */
export function GenerationRankingCard({ ranking }: { ranking: readonly PerformanceRankEntry[] }) {
  const navigate = useNavigate()
  return (
    <TopicCard title="发电排行" onPress={() => navigate('scoreRankNew')}>
      {ranking.slice(0, 3).map(({ stationId, rankNo, stationName, dailyEquivalentHours: hours }, index) => (
        <View key={stationId} style={[styles.row, index > 0 && styles.divided]}>
          <RankMark rank={rankNo} style={styles.medal} />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={styles.name}>
              {stationName}
            </Text>
            <View style={styles.figure}>
              <TextNumberToast style={styles.hours}>{withDecimals(getNumber(hours), 1)}</TextNumberToast>
              <Text style={styles.unit}>日等效发电小时数(h)</Text>
            </View>
          </View>
        </View>
      ))}
    </TopicCard>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 12 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#F2F2F2' },
  medal: { alignSelf: 'flex-start', width: 22 },
  texts: { flex: 1, gap: 2, marginLeft: 8 },
  name: { fontSize: 14, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  figure: { flexDirection: 'row', alignItems: 'baseline' },
  hours: { fontSize: 20, lineHeight: 26, color: Colors.txtDark },
  unit: { marginLeft: 6, fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
