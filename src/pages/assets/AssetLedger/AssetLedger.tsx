import { useMemo, useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import arrow from '@/assets/img/pickers/icon-drowdown.png'
import { useActionSheet } from '@/components/dialog/useActionSheet'
import { AreaFilterModal } from '@/components/form/AreaFilterModal'
import { SearchEntry } from '@/components/form/SearchEntry'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useListSearch } from '@/hooks/useListSearch'
import { useLoad } from '@/hooks/useLoad'
import type { LedgerStation } from '@/services/endpoints/ledger.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { type ConstructionCode, ConstructionStatusMap } from '@/utils/codes/construction'
import { entriesOf } from '@/utils/entriesOf'
import { LedgerStationCard } from './LedgerStationCard'
import { conditionsFor, type LedgerFilter } from './ledgerFilter'

/** In the order in which they are offered. */
const statuses: readonly ConstructionCode[] = ['Adjusting', 'InConstruction', 'InService']

/** The stations in the user's asset ledger. */
export default function AssetLedger() {
  const { ledger } = useApi()
  const { showActionSheetWithOptions } = useActionSheet()
  const [, getData] = useRequest(ledger.stations, { parallel: false })
  const [areas, loadAreas] = useLoad(ledger.areas)
  const [filter, setFilter] = useState<LedgerFilter>({})
  const queryConditions = useMemo(() => conditionsFor(filter), [filter])
  const { status, area } = filter

  function chooseStatus() {
    const options = ['全部', ...statuses.map((code) => ConstructionStatusMap[code].name), '取消']
    const cancelButtonIndex = options.length - 1
    showActionSheetWithOptions({ options, cancelButtonIndex }, (pressed) => {
      if (pressed !== cancelButtonIndex) setFilter((known) => ({ ...known, status: statuses[pressed - 1] }))
    })
  }

  return (
    <PageContainer title="资产台账">
      <View style={styles.head}>
        <View style={styles.filters}>
          <Pressable role="button" style={styles.half} onPress={chooseStatus}>
            <Choice>{status ? ConstructionStatusMap[status].name : '全部'}</Choice>
          </Pressable>
          <View style={styles.divider} />
          <View style={styles.half}>
            <AreaFilterModal
              options={entriesOf(areas.data?.data?.dataList)}
              onConfirm={(chosen) => setFilter((known) => (chosen || known.area ? { ...known, area: chosen } : known))}
            >
              <Choice>{area?.label ?? '地区'}</Choice>
            </AreaFilterModal>
          </View>
        </View>
        <LedgerSearch />
      </View>
      <List
        pagination
        getData={getData}
        queryConditions={queryConditions}
        beforeRefresh={() => {
          if (!areas.data) void loadAreas()
        }}
        keyExtractor={keyOf}
        renderItem={renderStation}
        contentContainerStyle={styles.rows}
      />
    </PageContainer>
  )
}

const keyOf = ({ stationId }: LedgerStation, index: number) => String(stationId ?? index)

const renderStation = ({ item }: { item: LedgerStation }) => <LedgerStationCard station={item} />

const Choice = ({ children }: { children: string }) => (
  <View style={styles.choice}>
    <Text numberOfLines={1} style={styles.chosen}>
      {children}
    </Text>
    <Image source={arrow} fadeDuration={0} />
  </View>
)

/** Looks through all stations, whatever is chosen here. */
function LedgerSearch() {
  const placeholder = '请输入电站名称'
  const search = useListSearch(useApi().ledger.stations, {
    placeholder,
    column: 'stationName',
    renderItem: renderStation,
  })
  return <SearchEntry placeholder={placeholder} onPress={search} />
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: 16, paddingBottom: 12, backgroundColor: Colors.white },
  filters: { height: 48, flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  divider: { width: 1, height: 16, backgroundColor: Colors.borderDark },
  choice: {
    minWidth: 120,
    maxWidth: 160,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  chosen: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  rows: { paddingBottom: 12 },
})
