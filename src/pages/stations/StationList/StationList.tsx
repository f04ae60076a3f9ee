import { useCallback, useReducer, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ListTabs } from '@/components/basic/ListTabs'
import { FilterModal } from '@/components/form/FilterModal'
import { SearchEntry } from '@/components/form/SearchEntry'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import { useListSearch } from '@/hooks/useListSearch'
import { useLoad } from '@/hooks/useLoad'
import { useTrackTab } from '@/hooks/useTrackTab'
import type { QuickAccessStation } from '@/services/endpoints/stations.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { conditionsOf, everyStation } from './conditions'
import { QuickAccessCard } from './QuickAccessCard'

type TabKey = 'all' | 'quick'

const SEARCH_HINT = '请输入电站名称'

const words: Record<TabKey, string> = { all: '所有电站', quick: '快捷访问' }

/** All stations that the user may see, and those that he keeps at hand. */
export default function StationList() {
  const api = useApi().stations
  const [, loadAll] = useRequest(api.getAllStationListNew, { parallel: false })
  const [, loadQuick] = useRequest(api.setQuickStationNew)
  const [districts] = useLoad(api.getStationsDistrict)
  const [tab, setTab] = useState<TabKey>('quick')
  const [hasChosen, setHasChosen] = useState(false)
  /** How many stations the tab has that answered last. */
  const [counted, setCounted] = useState<{ tab: TabKey; total: number | string }>()
  const [conditions, setConditions] = useState(everyStation)
  useTrackTab(tab === 'all' ? 'StationList-Tab-All' : 'StationList-Tab-Quick')

  const [changes, reload] = useReducer((count: number) => count + 1, 0)
  const renderStation = useCallback(
    ({ item }: { item: QuickAccessStation }) => <QuickAccessCard station={item} onChange={reload} />,
    [],
  )
  const search = useListSearch(api.getAllStationListNew, {
    placeholder: SEARCH_HINT,
    column: 'name',
    renderItem: renderStation,
  })
  const labelOf = (key: TabKey) => `${words[key]}${counted?.tab === key ? counted.total : ''}`

  return (
    <PageContainer title="电站列表" barStyle="dark-content">
      <View style={styles.head}>
        <SearchEntry placeholder={SEARCH_HINT} onPress={search} />
        <View style={styles.bar}>
          <ListTabs
            tabs={(['all', 'quick'] as const).map((key) => ({ key, label: labelOf(key) }))}
            activeKey={tab}
            onPress={({ key }) => {
              setHasChosen(true)
              setTab(key)
            }}
            style={styles.tabs}
          />
          <FilterModal
            options={entriesOf(districts.data?.data?.dataList)}
            onConfirm={(filter) => {
              setConditions(conditionsOf(filter))
              setTab('all')
            }}
          />
        </View>
      </View>
      <List
        key={tab}
        pagination
        getData={tab === 'all' ? loadAll : loadQuick}
        queryConditions={conditions}
        refreshTrigger={changes}
        fetchResponse={({ data }) => {
          const total = data?.total ?? ''
          setCounted({ tab, total })
          // Who keeps nothing at hand is shown all, unless he wants to see just that.
          if (tab === 'quick' && total === 0 && !hasChosen) setTab('all')
        }}
        keyExtractor={keyOf}
        renderItem={renderStation}
        contentContainerStyle={styles.rows}
      />
    </PageContainer>
  )
}

const keyOf = ({ id }: QuickAccessStation) => String(id)

const styles = StyleSheet.create({
  head: { paddingTop: 8, paddingHorizontal: 16, backgroundColor: Colors.white },
  bar: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: 12 },
  tabs: { gap: 24 },
  rows: { paddingBottom: 12 },
})
