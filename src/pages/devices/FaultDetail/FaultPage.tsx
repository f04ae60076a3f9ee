import type { ReactElement } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { MyFlatList } from '@/components/pull-refresh/MyFlatList'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import { useParams } from '@/hooks/useParams'
import { usePull } from '@/hooks/usePull'
import type { RequestState } from '@/services/useRequest'
import { Colors } from '@/theme'
import { FaultTags } from './FaultTags'

interface StationTrouble {
  stationName?: string
  stationStatus?: { statusList?: number[] }
}

interface Props<Row> {
  request: RequestState<StationTrouble>
  load: () => Promise<boolean>
  /** Stands for a name that is missing. */
  unnamed: string
  /** Leads to the station. */
  link: string
  rows: readonly Row[]
  renderRow: (row: Row) => ReactElement
  footer?: ReactElement
}

/** What is wrong with a station, and since when: its states above, and below a card for each trouble. */
export function FaultPage<Row>({ request, load, unnamed, link, rows, renderRow, footer }: Props<Row>) {
  const { stationId } = useParams<'FaultDetail'>()
  const navigate = useNavigate()
  const pull = usePull(load)
  const station = request.data?.data
  return (
    <PageContainer title="异常详情" safeAreaShown backgroundColor={Colors.blockBg}>
      <View style={styles.header}>
        <View style={styles.titleRow}>
          <Text numberOfLines={2} style={styles.name}>
            {station?.stationName || unnamed}
          </Text>
          <TouchableOpacity
            role="link"
            disabled={!stationId}
            onPress={() => navigate('StationDetail', { stationId, activeTab: 'run' })}
            style={styles.link}
          >
            <Text style={styles.linkText}>{link}</Text>
          </TouchableOpacity>
        </View>
        <FaultTags statuses={station?.stationStatus?.statusList} />
      </View>
      {request.data || !stationId ? (
        <MyFlatList
          data={rows}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => renderRow(item)}
          refreshControl={<MyRefreshControl {...pull} />}
          ListEmptyComponent={<Empty style={styles.empty} />}
          ListFooterComponent={footer}
          contentContainerStyle={styles.rows}
        />
      ) : (
        <LoadState failed={!request.loading && request.error !== undefined} onRetry={load} />
      )}
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingVertical: 16, backgroundColor: Colors.white },
  titleRow: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 12 },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  // Reaches beyond its line, which is too low to hit.
  link: { margin: -12, padding: 12 },
  linkText: { fontSize: 14, lineHeight: 22, color: Colors.blue },
  rows: { flexGrow: 1, padding: 16, paddingBottom: 0 },
  empty: { flexGrow: 1, paddingBottom: 144, backgroundColor: 'transparent' },
})
