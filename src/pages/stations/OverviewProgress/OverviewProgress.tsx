import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ListTabs } from '@/components/basic/ListTabs'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { SearchEntry } from '@/components/form/SearchEntry'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useListSearch } from '@/hooks/useListSearch'
import { useNavigate } from '@/hooks/useNavigate'
import type { QueryCondition } from '@/services/endpoints/paging'
import type { BuildingProject, PeriodCode, TenantProjects } from '@/services/endpoints/projects.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { BUILD_STEPS } from '../buildSteps'
import { ProjectRow } from '../ProjectRow'

const periods = BUILD_STEPS.filter((step) => step.key !== 'others')

const SEARCH_HINT = '请输入电站名称'

/** One list for each, so that only another tab asks for other projects. */
const conditionsFor = Object.fromEntries(
  periods.map(({ key }) => [key, [{ column: 'periodCode', matchType: 'Equals', matchValue: key }]]),
) as Record<PeriodCode, QueryCondition[]>

/** The construction projects of the user's company, by their periods. */
export default function OverviewProgress() {
  const { overviewStations } = useApi().processControl
  const [, loadProjects] = useRequest(overviewStations)
  const [period, setPeriod] = useState<PeriodCode>('declaring')
  const [counts, setCounts] = useState<Partial<TenantProjects>>({})

  const search = useListSearch(overviewStations, {
    placeholder: SEARCH_HINT,
    column: 'stationName',
    renderItem: renderProject,
  })

  return (
    <PageContainer title="质量监管" barStyle="dark-content">
      <View style={styles.head}>
        <SearchEntry placeholder={SEARCH_HINT} onPress={search} />
        <ListTabs
          tabs={periods.map(({ key, label }) => ({ key, label: `${label}${counts[`${key}Num`] ?? ''}` }))}
          activeKey={period}
          onPress={({ key }) => setPeriod(key)}
          style={styles.tabs}
        />
      </View>
      <List
        key={period}
        pagination
        getData={loadProjects}
        queryConditions={conditionsFor[period]}
        fetchResponse={({ data }) => {
          if (data) setCounts(data)
        }}
        keyExtractor={keyOf}
        renderItem={renderProject}
        contentContainerStyle={styles.rows}
      />
    </PageContainer>
  )
}

const keyOf = ({ stationId }: BuildingProject) => String(stationId)

const renderProject = ({ item }: { item: BuildingProject }) => <TenantProject project={item} />

function TenantProject({ project }: { project: BuildingProject }) {
  const { stationId, progressCode, hasPermissionFlag } = project
  const navigate = useNavigate()
  const toast = useToast()
  const period = periods.find(({ key }) => key === progressCode)
  return (
    <ProjectRow
      project={project}
      right={
        period && (
          <View style={styles.progress}>
            <View style={styles.dot} />
            <Text style={styles.period}>{`${period.label}中`}</Text>
          </View>
        )
      }
      onPress={() =>
        hasPermissionFlag
          ? navigate('StationDetail', { stationId, isOverviewProgress: true }, { merge: false })
          : toast('暂无访问权限', SHORT)
      }
    />
  )
}

const styles = StyleSheet.create({
  head: { gap: 12, paddingTop: 8, paddingHorizontal: 16, backgroundColor: Colors.white },
  tabs: { paddingHorizontal: 16 },
  rows: { paddingBottom: 12 },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.blue },
  period: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
})
