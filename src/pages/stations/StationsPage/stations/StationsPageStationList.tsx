import { useCallback, useMemo, useRef } from 'react'
import { type FlatList, type ListRenderItemInfo, StyleSheet, View } from 'react-native'
import { ListRow } from '@/components/list/ListRow'
import { Empty } from '@/components/page/Empty'
import { LoadingIcon } from '@/components/page/LoadingIcon'
import { LoadState } from '@/components/page/LoadState'
import { MyFlatList } from '@/components/pull-refresh/MyFlatList'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { useFollowingState } from '@/hooks/useFollowingState'
import { useLoad } from '@/hooks/useLoad'
import { useOpenSearch } from '@/hooks/useOpenSearch'
import { usePull } from '@/hooks/usePull'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import type { PageQuery } from '@/services/endpoints/paging'
import type { DistrictOption, StationListItem } from '@/services/endpoints/stations.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { entriesOf } from '@/utils/entriesOf'
import { toggled } from '@/utils/toggled'
import { SearchRow } from '../SearchRow'
import { StationStatusChips } from '../StationStatusChips'
import type { Preselection } from '../StationsPage'
import { StationFilterModal } from './StationFilterModal'
import { StationListCard } from './StationListCard'
import { everyStation } from './stationFilter'
import { countStatuses, withStatus } from './stationStatus'
import { useStations } from './useStations'

/** All stations of the user with their live systems. They come at once, so their statuses are counted here. */
export function StationsPageStationList({ preselection }: { preselection: Preselection }) {
  const begin = useMemo(() => ({ filter: everyStation(), statuses: preselection.stationStatus ?? [] }), [preselection])
  const [{ filter, statuses }, setChoice] = useFollowingState(begin)
  const { stations, answered, loading, failed, load } = useStations(filter)
  const pull = usePull(load)
  const [regions] = useLoad(useApi().stations.getArea)
  const search = useStationSearch()

  const counts = useMemo(() => countStatuses(stations ?? []), [stations])
  const shown = useMemo(() => withStatus(stations ?? [], statuses), [stations, statuses])

  const list = useRef<FlatList<StationListItem>>(null)
  // Once more when others have come: until then the user may have scrolled on.
  useUpdateEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [filter, statuses, answered])

  return (
    <View style={styles.page}>
      <SearchRow placeholder={PLACEHOLDER} onSearch={search}>
        <StationFilterModal
          options={provincesOf(regions.data?.data?.dataList)}
          filter={filter}
          onConfirm={(chosen) => setChoice({ filter: chosen, statuses: [] })}
        />
      </SearchRow>
      {counts.length > 0 && !failed && (
        <StationStatusChips
          allStatusList={counts}
          selectedStatusList={statuses}
          preselected={preselection.stationStatus}
          onChange={(code) => setChoice({ filter, statuses: toggled(statuses, code) })}
        />
      )}
      <View style={styles.page}>
        {failed || !stations ? (
          <LoadState failed={failed && !loading} onRetry={load} />
        ) : (
          <>
            <MyFlatList
              ref={list}
              data={shown}
              keyExtractor={keyOf}
              renderItem={renderRow}
              ListEmptyComponent={<Empty desc="暂无数据" style={styles.empty} />}
              contentContainerStyle={styles.rows}
              // Cards are tall: a few at a time keep up with any finger, and no frame is late.
              windowSize={5}
              maxToRenderPerBatch={2}
              updateCellsBatchingPeriod={16}
              refreshControl={<MyRefreshControl {...pull} />}
            />
            {loading && (
              <View style={styles.loading}>
                <LoadingIcon type="lottie" size="large" theme="tint" />
              </View>
            )}
          </>
        )}
      </View>
    </View>
  )
}

const PLACEHOLDER = '请输入场站名称'

/** Opens the search, which looks through all stations, whatever is chosen here. */
function useStationSearch() {
  const open = useOpenSearch()
  const [, run] = useRequest(useApi().newAssets.list, { parallel: false })
  const getData = useCallback(
    ({ queryConditions = [] }: PageQuery) => run({ current: 1, size: -1, queryConditions }),
    [run],
  )
  return () =>
    open({
      getData,
      renderItem: renderStation,
      placeholder: PLACEHOLDER,
      queryCondition: { column: 'stationName', matchType: 'Like' },
    })
}

/** Two levels: the districts of the cities are no choice here. */
const provincesOf = (provinces?: readonly DistrictOption[]) =>
  entriesOf(provinces).map(({ children, ...province }) => ({
    ...province,
    children: entriesOf(children).map(({ label, value }) => ({ label, value })),
  }))

const keyOf = ({ stationId }: StationListItem) => String(stationId)
const renderStation = ({ item }: { item: StationListItem }) => <StationListCard station={item} />
const renderRow = (row: ListRenderItemInfo<StationListItem>) => <ListRow {...row} draw={renderStation} />

const styles = StyleSheet.create({
  page: { flex: 1 },
  rows: { flexGrow: 1, paddingBottom: 16 },
  empty: { backgroundColor: 'transparent' },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
})
