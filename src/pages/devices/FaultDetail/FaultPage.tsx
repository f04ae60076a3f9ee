import type { ReactElement } from 'react'
import { StyleSheet } from 'react-native'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { MyFlatList } from '@/components/pull-refresh/MyFlatList'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { StationHead } from '@/components/station/StationHead'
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
  const pull = usePull(load)
  const station = request.data?.data
  return (
    <PageContainer title="异常详情" safeAreaShown backgroundColor={Colors.blockBg}>
      <StationHead stationId={stationId} name={station?.stationName || unnamed} link={link}>
        <FaultTags statuses={station?.stationStatus?.statusList} />
      </StationHead>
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
        <LoadState request={request} onRetry={load} />
      )}
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  rows: { flexGrow: 1, padding: 16, paddingBottom: 0 },
  empty: { flexGrow: 1, paddingBottom: 144, backgroundColor: 'transparent' },
})
