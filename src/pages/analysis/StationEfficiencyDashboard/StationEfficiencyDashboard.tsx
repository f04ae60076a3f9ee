import { useCallback, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ListSearchInput } from '@/components/form/ListSearchInput'
import { List } from '@/components/list/List'
import { LoadFrame } from '@/components/page/LoadFrame'
import { PageContainer } from '@/components/page/PageContainer'
import { useLoad } from '@/hooks/useLoad'
import type { AnalysedSystem } from '@/services/endpoints/efficiency.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { getThirtyDays } from '@/utils/dates'
import { ClassTiles } from './ClassTiles'
import { conditionsOf, type Filter, narrow } from './classes'
import { RunAnalysisCard } from './RunAnalysisCard'
import { RunAnalysisTitle } from './RunAnalysisTitle'

/** How the PV systems ran in the last thirty days, narrowed by class or name. */
export default function StationEfficiencyDashboard() {
  const { runningAnalyze } = useApi()
  const [overview, loadOverview] = useLoad(runningAnalyze.runHealthyOverview)
  const [, getData] = useRequest(runningAnalyze.index, { parallel: false })
  const [days] = useState(() => {
    const [beginDate, endDate] = getThirtyDays()
    return { beginDate, endDate }
  })
  const [filter, setFilter] = useState<Filter>({})
  const conditions = useMemo(() => conditionsOf(filter), [filter])
  const search = (stationName: string) => {
    if (stationName !== (filter.stationName ?? '')) setFilter(narrow(filter, { stationName }))
  }
  const renderSystem = useCallback(
    ({ item }: { item: AnalysedSystem }) => <RunAnalysisCard system={item} days={days} />,
    [days],
  )

  return (
    <PageContainer customTitle={title}>
      <View style={styles.head}>
        <LoadFrame request={overview} onRetry={loadOverview}>
          <ClassTiles
            counts={overview.data && (overview.data.data ?? {})}
            chosen={filter.healthyStatus ?? []}
            onChoose={(healthyStatus) => setFilter(narrow(filter, { healthyStatus }))}
          />
        </LoadFrame>
        <ListSearchInput placeholder="请输入场站名称或系统名称" rest={1000} onSearch={search} />
      </View>
      <List<AnalysedSystem>
        pagination
        getData={getData}
        queryConditions={conditions}
        extraQueryParams={days}
        beforeRefresh={loadOverview}
        keyExtractor={keyOf}
        renderItem={renderSystem}
        contentContainerStyle={styles.rows}
      />
    </PageContainer>
  )
}

const title = <RunAnalysisTitle />

const keyOf = ({ id }: AnalysedSystem, index: number) => `${id}${index}`

const styles = StyleSheet.create({
  head: { gap: 12, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: Colors.white },
  rows: { paddingBottom: 12 },
})
