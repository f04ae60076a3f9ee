import { ScrollView, StyleSheet, View } from 'react-native'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { CleaningCard } from './CleaningCard'
import { CleaningHistory } from './CleaningHistory'

export interface DustAnalysisParams {
  /** Of the station. */
  id?: string | number
  name?: string
}

/** What dust costs a station, what its last cleaning brought and when the next is due. */
export default function DustAnalysis() {
  const { id } = useParams<'DustAnalysis'>()
  const { dust } = useApi()
  const station = id ? { station_id: id } : null
  const [analysis, loadAnalysis] = useLoad(dust.cleanRecords, station)
  const [history, loadHistory] = useLoad(dust.historyCleanRecords, station)
  const found = analysis.data?.data
  const isUnknown = !id || (analysis.data && !found)

  return (
    <PageContainer title="灰尘分析" safeAreaShown backgroundColor={Colors.bgLight}>
      {isUnknown && <Empty />}
      {!isUnknown && !found && <LoadState request={analysis} onRetry={loadAnalysis} />}
      {found && (
        <ScrollView showsVerticalScrollIndicator={false}>
          <View style={styles.nameBar}>
            <Text role="heading" numberOfLines={2} style={styles.name}>
              {found.stationName}
            </Text>
          </View>
          <View style={styles.cards}>
            <CleaningCard analysis={found} />
            <CleaningHistory request={history} onRetry={loadHistory} />
          </View>
        </ScrollView>
      )}
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  nameBar: {
    minHeight: 56,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.borderLight,
    backgroundColor: Colors.white,
  },
  name: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  cards: { padding: 16 },
})
