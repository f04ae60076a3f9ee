import { useMemo, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { ListTabs } from '@/components/basic/ListTabs'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { FilterModal, type ServiceFilterResult } from '@/components/form/FilterModal'
import { SearchEntry } from '@/components/form/SearchEntry'
import { List } from '@/components/list/List'
import { LoadFrame } from '@/components/page/LoadFrame'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useListSearch } from '@/hooks/useListSearch'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { useTrackTab } from '@/hooks/useTrackTab'
import type { BuildingProject } from '@/services/endpoints/projects.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors, touchRoom } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import type { BuildStep } from '../buildSteps'
import { renderBuilding, renderDebugging, renderFound, renderRunning } from './AssetRow'
import { BuildPeriodChips } from './BuildPeriodChips'
import { ConstructionDonut } from './ConstructionDonut'
import { ConstructionStatusSummary } from './ConstructionStatusSummary'
import { type AssetTab, getQueryConditions, getTabs } from './tabs'

interface Shown {
  tab: AssetTab
  /** Of the stations that are being built. */
  period: BuildStep
}

const tabNames = { running: 'Running', debugging: 'Debugging', building: 'Building' } as const

/** How far the head follows the rows: then the overview is out of sight, and the tabs stay. */
const OVERVIEW_HEIGHT = 154

/** The user's stations by their state of construction, under an overview of all. */
export default function OverviewStations() {
  const { assets, stations, stationProcess } = useApi()
  const toast = useToast()
  const [statistics, loadStatistics] = useLoad(assets.buildSta, {}, (reason) => toast(reason, SHORT))
  const [districts, loadDistricts] = useLoad(stations.getDistrict)
  const [, loadAssets] = useRequest(assets.indexRun, { parallel: false })
  const [, loadProjects] = useRequest(stationProcess.index)
  const [{ tab, period }, setView] = useState<Shown>({ tab: 'running', period: 'declaring' })
  const [filter, setFilter] = useState<ServiceFilterResult>({ service: [] })
  const queryConditions = useMemo(() => getQueryConditions(tab, period, filter), [tab, period, filter])
  useTrackTab(`OverviewStations-Tab-${tabNames[tab]}`)

  const scrollOffset = useSharedValue(0)
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: -Math.min(Math.max(scrollOffset.value, 0), OVERVIEW_HEIGHT) }],
  }))
  const [headHeight, setHeadHeight] = useState(OVERVIEW_HEIGHT)
  const show = (next: Shown) => {
    scrollOffset.value = 0
    setView(next)
  }

  const { running, constructing, debugging } = statistics.data?.data ?? {}
  const search = <AssetSearch />
  const list = {
    pagination: true,
    queryConditions,
    beforeRefresh() {
      void loadStatistics()
      if (!districts.data) void loadDistricts()
    },
    scrollOffset,
    progressViewOffset: headHeight,
    contentContainerStyle: { paddingTop: headHeight, paddingBottom: 12 },
  }

  return (
    <PageContainer title="资产列表" barStyle="dark-content" headerRight={mapLink}>
      <View style={styles.page}>
        {tab === 'building' ? (
          // Rows never stand under the name of another period.
          <List {...list} key={period} getData={loadProjects} keyExtractor={keyOf} renderItem={renderBuilding} />
        ) : (
          <List
            {...list}
            key={tab}
            getData={loadAssets}
            orders={tab === 'running' ? gravestFirst : undefined}
            keyExtractor={keyOf}
            renderItem={tab === 'running' ? renderRunning : renderDebugging}
          />
        )}
        <Animated.View
          onLayout={({ nativeEvent }) => setHeadHeight(nativeEvent.layout.height)}
          style={[styles.head, slide]}
        >
          {/* A finger on it moves the rows below, unless there is something to tap. */}
          <View style={[styles.ground, { pointerEvents: statistics.data ? 'none' : 'auto' }]}>
            <LoadFrame request={statistics} onRetry={loadStatistics}>
              <View style={styles.overview}>
                <ConstructionDonut data={statistics.data?.data} />
                <ConstructionStatusSummary data={statistics.data?.data} />
              </View>
            </LoadFrame>
          </View>
          <ListTabs
            tabs={getTabs(running?.count, constructing?.count, debugging?.count)}
            activeKey={tab}
            onPress={({ key }) => show({ tab: key, period: 'declaring' })}
            style={styles.tabs}
          />
          {tab !== 'running' && <View style={styles.search}>{search}</View>}
          <View style={tab === 'running' ? [styles.row, styles.search] : [styles.row, styles.narrowing]}>
            <View style={styles.rest}>
              {tab === 'running' ? (
                search
              ) : (
                <BuildPeriodChips tab={tab} status={period} onChange={(chosen) => show({ tab, period: chosen })} />
              )}
            </View>
            <FilterModal options={entriesOf(districts.data?.data?.dataList)} onConfirm={setFilter} />
          </View>
        </Animated.View>
      </View>
    </PageContainer>
  )
}

const gravestFirst = [{ column: 'status', asc: false }]

const keyOf = ({ stationId }: Pick<BuildingProject, 'stationId'>, index: number) => `${stationId} ${index}`

function MapLink() {
  const navigate = useNavigate()
  return (
    <Pressable role="link" onPress={() => navigate('StationMapPage')} style={touchRoom(10)}>
      <Text style={styles.link}>资产地图</Text>
    </Pressable>
  )
}

const mapLink = <MapLink />

/** Looks through the stations of all states, whatever is chosen here. */
function AssetSearch() {
  const placeholder = '请输入电站名称'
  const search = useListSearch(useApi().assets.searchStation, { placeholder, column: 'alias', renderItem: renderFound })
  return <SearchEntry placeholder={placeholder} onPress={search} inputStyle={styles.box} />
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  head: { position: 'absolute', top: 0, left: 0, right: 0 },
  ground: { backgroundColor: Colors.white },
  overview: {
    height: OVERVIEW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 18,
    paddingHorizontal: 26,
  },
  tabs: {
    justifyContent: 'space-around',
    paddingTop: 10,
    paddingBottom: 8,
    borderTopWidth: 0.5,
    borderColor: '#EAEAEA',
    backgroundColor: Colors.white,
  },
  search: { paddingHorizontal: 16, paddingBottom: 8, backgroundColor: Colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  narrowing: { paddingTop: 16, paddingHorizontal: 16, backgroundColor: Colors.bgLight },
  rest: { flex: 1 },
  box: { backgroundColor: '#F7F8FA' },
  link: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
})
