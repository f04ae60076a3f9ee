import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { List } from '@/components/list/List'
import { useFollowingState } from '@/hooks/useFollowingState'
import { useLastKnown } from '@/hooks/useLastKnown'
import { useListSearch } from '@/hooks/useListSearch'
import { useLoad } from '@/hooks/useLoad'
import { useReturnCount } from '@/hooks/useReturnCount'
import type { DeviceListEntry } from '@/services/endpoints/devices.records'
import type { QueryCondition } from '@/services/endpoints/paging'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { entriesOf } from '@/utils/entriesOf'
import { toggled } from '@/utils/toggled'
import { SearchRow } from '../SearchRow'
import { StationStatusChips } from '../StationStatusChips'
import type { Preselection } from '../StationsPage'
import { DeviceListCard } from './DeviceListCard'
import { DeviceTypeFilterModal } from './DeviceTypeFilterModal'

interface Selection {
  statuses: readonly number[]
  types: readonly string[]
}

/** All devices of the user's stations. The platform counts and filters them: there may be very many. */
export function StationsPageDeviceList({ preselection }: { preselection: Preselection }) {
  const [{ statuses, types }, setSelection] = useFollowingState(
    useMemo(() => selectionFor(preselection), [preselection]),
  )
  const queryConditions = useMemo(() => conditionsFor({ statuses, types }), [statuses, types])
  const { device } = useApi()
  const [, getData] = useRequest(device.list, { parallel: false })
  const [summary, loadSummary] = useLoad(device.summary, { templateCode: types.join() })
  const before = useLastKnown(summary.data)
  const totals = summary.data ?? (summary.loading ? before : undefined)
  const search = useListSearch(device.list, {
    placeholder: PLACEHOLDER,
    column: 'stationName,name,code',
    renderItem: renderDevice,
  })

  return (
    <View style={styles.page}>
      <SearchRow placeholder={PLACEHOLDER} onSearch={search}>
        <DeviceTypeFilterModal
          selectedDeviceTypeList={types}
          onConfirm={(chosen) => setSelection({ statuses: [], types: chosen })}
        />
      </SearchRow>
      <StationStatusChips
        isDevice
        allStatusList={entriesOf(totals?.data).map(({ status, totalCount }) => ({ code: status, count: totalCount }))}
        selectedStatusList={statuses}
        preselected={preselection.deviceStatus}
        onChange={(code) => setSelection({ statuses: toggled(statuses, code), types })}
      />
      <List
        pagination
        getData={getData}
        queryConditions={queryConditions}
        refreshTrigger={useReturnCount()}
        beforeRefresh={loadSummary}
        keyExtractor={keyOf}
        renderItem={renderDevice}
        contentContainerStyle={styles.rows}
      />
    </View>
  )
}

/** Statuses are chosen together with the types that they are about. */
function selectionFor({ deviceStatus = [], deviceType = [] }: Preselection): Selection {
  const isWhole = deviceStatus.length > 0 && deviceType.length > 0
  return isWhole ? { statuses: deviceStatus, types: deviceType } : { statuses: [], types: [] }
}

function conditionsFor({ statuses, types }: Selection): QueryCondition[] {
  const conditions: QueryCondition[] = [
    { column: 'status', matchType: 'In', matchValue: statuses.map(String) },
    { column: 'deviceType', matchType: 'In', matchValue: types },
  ]
  return conditions.filter(({ matchValue }) => Array.isArray(matchValue) && matchValue.length > 0)
}

const PLACEHOLDER = '请输入场站名称/设备名称/SN号'

const keyOf = ({ id }: DeviceListEntry) => String(id)
const renderDevice = ({ item }: { item: DeviceListEntry }) => <DeviceListCard device={item} />

const styles = StyleSheet.create({
  page: { flex: 1 },
  rows: { paddingBottom: 16 },
})
