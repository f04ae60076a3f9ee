import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ListTabs } from '@/components/basic/ListTabs'
import { SearchEntry } from '@/components/form/SearchEntry'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import { TroubleChips } from '@/components/station/TroubleChips'
import { useListSearch } from '@/hooks/useListSearch'
import { useParams } from '@/hooks/useParams'
import { useTrackTab } from '@/hooks/useTrackTab'
import type { AbnormalStation, AbnormalType } from '@/services/endpoints/assets.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'
import { AbnormalStationCard } from './AbnormalStationCard'
import { abnormalTypes } from './abnormalTypes'
import { conditionsFor, countsIn, firstType, type StationTab, type TypeCounts } from './stationView'

export interface MaintainanceStationsParams {
  /** The tab that shows first. */
  type?: StationTab
}

const tabs: { key: StationTab; label: string }[] = [
  { key: 'abnormal', label: '异常' },
  { key: 'normal', label: '正常' },
  { key: 'total', label: '全部' },
]

/** The stations by how they run, with all that is wrong with each. */
export default function MaintainanceStations() {
  const { type } = useParams<'MaintainanceStations'>()
  const { status } = useApi().asset
  const [, loadStations] = useRequest(status)
  // A press on a tab or a tile loads anew, also where nothing else changes.
  const [view, setView] = useState<{ tab: StationTab; chosen?: AbnormalType }>({ tab: type || 'abnormal' })
  const [counts, setCounts] = useState<TypeCounts>()
  const { tab, chosen } = view
  const isAbnormal = tab === 'abnormal'
  const shown = isAbnormal ? (chosen ?? firstType(counts)) : undefined
  const queryConditions = useMemo(() => conditionsFor(view.tab, shown), [view, shown])
  useTrackTab(`MaintainanceStations-Tab-${tab}`)

  const openTab = (opened: StationTab) => {
    setView({ tab: opened })
    setCounts(undefined)
  }
  const search = useListSearch(status, {
    placeholder: '请输入电站名称',
    column: 'stationName',
    renderItem: renderStation,
  })

  return (
    <PageContainer title="电站列表">
      <View style={styles.head}>
        <ListTabs tabs={tabs} activeKey={tab} onPress={({ key }) => openTab(key)} style={styles.tabs} />
        <SearchEntry placeholder="请输入电站名称" onPress={search} />
        {isAbnormal && (
          <TroubleChips
            troubles={abnormalTypes.map(({ key, label }) => ({ key, label, count: counts?.[key] ?? MISSING }))}
            selected={shown}
            onSelect={(key) => setView({ tab, chosen: key })}
          />
        )}
      </View>
      {(shown || !isAbnormal) && (
        <List
          // Rows never stand under the name of another kind.
          key={shown ?? tab}
          pagination
          getData={loadStations}
          queryConditions={queryConditions}
          fetchResponse={({ data }) => {
            if (isAbnormal && !counts) setCounts(countsIn(data))
          }}
          keyExtractor={keyOf}
          renderItem={renderStation}
          contentContainerStyle={styles.rows}
        />
      )}
    </PageContainer>
  )
}

const keyOf = ({ stationId }: AbnormalStation) => String(stationId)

const renderStation = ({ item }: { item: AbnormalStation }) => <AbnormalStationCard item={item} />

const styles = StyleSheet.create({
  head: { gap: 12, paddingHorizontal: 16, paddingBottom: 12, backgroundColor: Colors.white },
  tabs: { paddingTop: 8, paddingHorizontal: 24 },
  rows: { paddingBottom: 12 },
})
