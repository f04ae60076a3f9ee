import dayjs from 'dayjs'
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { ListTabs } from '@/components/basic/ListTabs'
import { lazyPart } from '@/components/page/lazyScreen'
import { PageContainer } from '@/components/page/PageContainer'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { InfoTitle } from '@/pages/stations/SingleStationInfo/InfoTitle'
import { groups } from '@/services/endpoints/groups'
import { Colors } from '@/theme'
import { StationBasicInfoView } from './StationBasicInfoView'
import { TheoryElectricChart } from './theory/TheoryElectricChart'
import { TheoryPowerDailyChart } from './theory/TheoryPowerDailyChart'

const { singleStationInfo, theories } = groups['2.0']

const DeviceTopologyView = lazyPart(() => import('@/pages/stations/SingleStationInfo/DeviceTopologyView'))

const daysAgo = (count: number) => dayjs().subtract(count, 'day').format('YYYY-MM-DD 00:00:00')

/** The other views have no tab: they are what a link asks for. */
const tabs = [{ key: 'basicInfo', label: '基本信息' }] as const

/** What is known of a station: its facts, its devices, or what it made beside what it could have made. */
export default function SingleStationInfo() {
  const { id, initKey = 'basicInfo', detailTitle, showTab } = useParams<'SingleStationInfo'>()
  const [view, setView] = useState(initKey)
  const [station, loadStation] = useLoad(singleStationInfo.basic, { id })
  const [days, loadDays] = useLoad(theories.electricityCurves, {
    beginDate: daysAgo(7),
    endDate: daysAgo(1),
    stationIds: [id],
  })
  const [powers, loadPowers] = useLoad(theories.powers, { station_id: id })
  return (
    <PageContainer title={detailTitle} backgroundColor={Colors.white} safeAreaShown>
      <InfoTitle>{station.data?.data?.alias}</InfoTitle>
      {showTab && <ListTabs tabs={tabs} activeKey={view} onPress={({ key }) => setView(key)} style={styles.tabs} />}
      {view === 'basicInfo' && <StationBasicInfoView request={station} onRetry={loadStation} />}
      {view === 'topography' && <DeviceTopologyView id={id} />}
      {view === 'theoryElectric' && (
        <ScrollView style={styles.ground} contentContainerStyle={styles.charts}>
          <TheoryElectricChart request={days} onRetry={loadDays} />
          <TheoryPowerDailyChart request={powers} onRetry={loadPowers} />
        </ScrollView>
      )}
    </PageContainer>
  )
}

const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.bgLight },
  charts: { padding: 16 },
  tabs: {
    justifyContent: 'flex-start',
    gap: 32,
    height: 50,
    paddingHorizontal: 16,
    alignItems: 'center',
    borderBottomWidth: 0.5,
    borderBottomColor: '#E4E4E4',
  },
})
