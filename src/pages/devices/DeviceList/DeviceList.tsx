import { useCallback, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ListTabs } from '@/components/basic/ListTabs'
import { type CommandResult, CommandResultBanner } from '@/components/control/CommandResultBanner'
import { BusinessList } from '@/components/list/BusinessList'
import { PageContainer } from '@/components/page/PageContainer'
import { useFollowingState } from '@/hooks/useFollowingState'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { useParams } from '@/hooks/useParams'
import { useTrackTab } from '@/hooks/useTrackTab'
import type { DeviceRecord } from '@/services/endpoints/devices.records'
import type { PageQuery, QueryCondition } from '@/services/endpoints/paging'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors, scaleFont } from '@/theme'
import { getSummaryDict } from '@/utils/codes/status'
import { entriesOf } from '@/utils/entriesOf'
import { DeviceStatusFilter } from './DeviceStatusFilter'
import { type DeviceKind, type DeviceTab, deviceKinds } from './deviceKinds'

export interface DeviceListParams {
  stationId?: string | number
  tab?: DeviceTab
  /** What became of the command by which the user has come here. */
  orderInfo?: CommandResult
}

/** What the rows are asked for with. Each new one loads them anew. */
interface Query {
  tab: DeviceTab
  /** Codes; none asks for all. */
  statuses: readonly string[]
  queryConditions: readonly QueryCondition[]
}

const queryFor = (tab: DeviceTab = 'Inverter', statuses: readonly string[] = []): Query => ({
  tab,
  statuses,
  queryConditions: [],
})

/** The devices of a station, one kind at a time. */
export default function DeviceList() {
  const params = useParams<'DeviceList'>()
  const { stationId, orderInfo } = params
  const [query, setQuery] = useFollowingState(useMemo(() => queryFor(params.tab), [params]))
  const [counts] = useLoad(useApi().v4devices.devicesCount, stationId ? { station_id: stationId } : null)
  const kind = deviceKinds.find(({ key }) => key === query.tab)

  const known = counts.data?.data
  const tabs = deviceKinds.map(({ key, name, count }) => ({ key, label: known ? `${name}${known[count] || 0}` : name }))

  return (
    <PageContainer title="设备列表" barStyle="dark-content" backgroundColor={Colors.white}>
      <ListTabs tabs={tabs} activeKey={query.tab} onPress={({ key }) => setQuery(queryFor(key))} style={styles.tabs} />
      <CommandResultBanner result={orderInfo} />
      {kind && (
        <Devices
          kind={kind}
          stationId={stationId}
          query={query}
          onFilter={(statuses) => setQuery(queryFor(kind.key, statuses))}
        />
      )}
    </PageContainer>
  )
}

interface DevicesProps {
  kind: DeviceKind
  stationId?: string | number
  query: Query
  onFilter: (statuses: readonly string[]) => void
}

function Devices({ kind, stationId, query, onFilter }: DevicesProps) {
  useTrackTab(`DeviceList-Tab-${kind.key}`)
  const navigate = useNavigate()
  const [, load] = useRequest(useApi().v4devices.devicesPage, { parallel: false })
  const [summary, setSummary] = useState<{ kind: DeviceKind; counts: ReturnType<typeof getSummaryDict> }>()

  const getData = async ({ current, size }: PageQuery) => {
    const { data } = await load({
      current,
      size,
      deviceStatusList: query.statuses,
      deviceType: kind.key,
      stationId,
    })
    setSummary({ kind, counts: getSummaryDict(data?.statusSummary) })
    const page = data?.[kind.list]
    return { data: { ...page, dataList: entriesOf(page?.dataList) } }
  }

  const { Card, deviceType } = kind
  const renderItem = useCallback(
    ({ item }: { item: DeviceRecord }) => (
      <View style={styles.card}>
        <Card
          data={item}
          pressEvent={
            deviceType && (() => navigate('DeviceDetail', { deviceType, code: item.code, deviceId: item.thingId }))
          }
        />
      </View>
    ),
    [navigate, Card, deviceType],
  )

  return (
    <View style={styles.devices}>
      <DeviceStatusFilter
        activeTab={kind.key}
        values={query.statuses}
        onChange={onFilter}
        tagNum={summary?.kind === kind ? summary.counts : {}}
      />
      <BusinessList
        pagination
        getData={getData}
        queryConditions={query.queryConditions}
        keyExtractor={keyOf}
        renderItem={renderItem}
      />
    </View>
  )
}

// Several devices may have the same serial number, or none.
const keyOf = ({ thingId }: DeviceRecord, index: number) => String(thingId ?? index)

const INSET = scaleFont(16)

const styles = StyleSheet.create({
  tabs: { marginTop: 20, marginBottom: 16, paddingHorizontal: 35 },
  devices: { flex: 1, paddingTop: INSET, paddingHorizontal: INSET, backgroundColor: Colors.bgLight },
  card: { paddingBottom: 12 },
})
