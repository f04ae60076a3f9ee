import { useCallback, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SearchEntry } from '@/components/form/SearchEntry'
import { List } from '@/components/list/List'
import { LoadFrame } from '@/components/page/LoadFrame'
import { PageContainer } from '@/components/page/PageContainer'
import { useFlush } from '@/hooks/useFlush'
import { useLastUntilFailure } from '@/hooks/useLastUntilFailure'
import { useLoad } from '@/hooks/useLoad'
import type { NewBillRecord } from '@/services/endpoints/newBills.records'
import { useApi } from '@/services/useApi'
import { useManagesAssets } from '@/store/useManagesAssets'
import { Colors } from '@/theme'
import { BillCard } from './BillCard'
import { BillFilterModal } from './BillFilterModal'
import { BillStatusTiles } from './BillStatusTiles'
import { type BillFilter, queryOf, selectedStatus, toggle } from './filter'
import { useBillSearch, useBills } from './useBills'

/** All bills in which the user's company takes part: for the sun's electricity and for what storages earned. */
export default function ElectricityBill() {
  const isCapital = useManagesAssets()
  const [filter, setFilter] = useState<BillFilter>({})
  const query = useMemo(() => queryOf(filter), [filter])
  const getBills = useBills()
  const getData = useCallback(() => getBills(query), [getBills, query])
  const [overview, count] = useLoad(useApi().newBills.statusOverview, query, undefined, ofEveryStatus)
  const counts = useLastUntilFailure(overview.data, overview)

  const placeholder = isCapital ? '请输入场站名称或用能企业' : '请输入场站名称'
  const search = useBillSearch(placeholder, renderBill)

  return (
    <PageContainer title="电费账单">
      <View style={styles.head}>
        <LoadFrame request={{ ...overview, data: counts }} onRetry={count}>
          <BillStatusTiles
            isCapital={isCapital}
            res={counts && (counts.data ?? {})}
            selectedStatus={selectedStatus(filter)}
            onChange={(status) => setFilter(toggle(filter, 'status', status))}
          />
        </LoadFrame>
        <View style={styles.search}>
          <SearchEntry placeholder={placeholder} onPress={search} style={styles.entry} />
          <BillFilterModal isCapital={isCapital} filter={filter} onConfirm={setFilter} />
        </View>
      </View>
      <List<NewBillRecord>
        getData={getData}
        refreshTrigger={useFlush()}
        beforeRefresh={count}
        keyExtractor={keyOf}
        renderItem={renderBill}
        contentContainerStyle={styles.rows}
      />
    </PageContainer>
  )
}

/** The tiles tell of all statuses at once. */
const ofEveryStatus = (query: object) => ({ ...query, status: undefined })

const keyOf = ({ id, settlementId }: NewBillRecord, index: number) => String(id ?? settlementId ?? index)

const renderBill = ({ item }: { item: NewBillRecord }) => <BillCard bill={item} />

const styles = StyleSheet.create({
  head: { gap: 12, paddingTop: 12, paddingHorizontal: 16, paddingBottom: 12, backgroundColor: Colors.white },
  search: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  entry: { flex: 1 },
  rows: { paddingBottom: 12 },
})
