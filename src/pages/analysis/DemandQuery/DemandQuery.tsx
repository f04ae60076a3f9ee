import dayjs from 'dayjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SearchEntry } from '@/components/form/SearchEntry'
import { StationMonthPicker } from '@/components/form/StationMonthPicker'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import { useListSearch } from '@/hooks/useListSearch'
import type { DemandRecord } from '@/services/endpoints/demand.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { DemandStationCard } from './DemandStationCard'

const SEARCH_HINT = '请输入电站名称'

/** By how much the sun lowered the highest demand of the user's stations in a month. */
export default function DemandQuery() {
  const { demandQuery } = useApi()
  const [, getData] = useRequest(demandQuery.index, { parallel: false })
  const [query, setQuery] = useState(() => ({ month: dayjs().subtract(1, 'month').format('YYYY-MM') }))
  const search = useListSearch(demandQuery.index, {
    placeholder: SEARCH_HINT,
    column: 'stationName',
    renderItem: renderStation,
    extraQueryParams: query,
  })

  return (
    <PageContainer headerShown title="需量查询" barStyle="dark-content" backgroundColor={Colors.white}>
      <View style={styles.head}>
        <SearchEntry placeholder={SEARCH_HINT} onPress={search} style={styles.search} inputStyle={styles.box} />
        <StationMonthPicker value={query.month} onChange={(label) => setQuery({ month: label.replace('/', '-') })} />
      </View>
      <List
        // The stations of one month must not stand below the name of another.
        key={query.month}
        pagination
        getData={getData}
        extraQueryParams={query}
        keyExtractor={keyOf}
        renderItem={renderStation}
        style={styles.list}
        contentContainerStyle={styles.rows}
      />
    </PageContainer>
  )
}

const keyOf = ({ stationId }: DemandRecord) => String(stationId)

const renderStation = ({ item }: { item: DemandRecord }) => <DemandStationCard station={item} />

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8, paddingHorizontal: 16 },
  search: { flex: 1 },
  box: { height: 40, backgroundColor: '#F7F8FA' },
  list: { backgroundColor: Colors.bgLight },
  rows: { paddingBottom: 12 },
})
