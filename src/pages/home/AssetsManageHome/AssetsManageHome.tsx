import { useNavigation } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { View } from 'react-native'
import background from '@/assets/img/home/bg-assets-manage.png'
import { HomePage } from '@/components/home/HomePage'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { SocialContribution } from '@/components/home/SocialContribution'
import { SurveyBanner } from '@/components/home/SurveyBanner'
import { useHomeRefresh } from '@/components/home/useHomeRefresh'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { TavioKestleVersion } from '@/store/productApps'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import { AlarmNoticeCard } from '../AlarmNoticeCard/AlarmNoticeCard'
import { ChartCard, type ChartCardHandle } from '../ChartCard/ChartCard'
import { EntryCards } from '../EntryCard/EntryCards'
import type { ApplicationCode } from '../EntryCard/useCardsInfo'
import { Header } from '../Header/Header'
import { MoreAppsButton } from '../MoreAppsButton/MoreAppsButton'
import { RankingCard } from '../RankingCard/RankingCard'
import { useRank } from '../RankingCard/useRank'
import { StationStatusCard } from '../StationStatusCard/StationStatusCard'
import { SwitchAppModal } from '../SwitchAppModal/SwitchAppModal'

const curveTabs = [
  { key: SYSTEM_TYPE_ENUM.DistributedPV, label: '光伏' },
  { key: SYSTEM_TYPE_ENUM.EssStation, label: '储能' },
]
const codes: readonly ApplicationCode[] = [
  'SettlementStats',
  'PowerFactor',
  'OMStats',
  'GenerationAssessment',
  'StationEfficiencyDashboard',
]

/** What an owner or investor wants to know first: how much the stations bring, and which of them need somebody. */
export function AssetsManageHome() {
  const navigation = useNavigation()
  const { home, user } = useApi()
  const [detail, loadDetail] = useRequest(home.detail)
  const [modules, loadModules] = useRequest(home.maintainModuleInfo)
  const [systems, loadSystems] = useRequest(user.system)
  const { rankData, fetchRank, request: ranking } = useRank()
  const curves = useRef<ChartCardHandle>(null)
  const isFirstLoad = useRef(true)
  const load = useCallback(async () => {
    try {
      await Promise.all([loadDetail(), loadModules(), fetchRank(), loadSystems()])
    } catch (error) {
      console.log('AssetsManage API:', error)
    }
    // A new card has just loaded by itself.
    if (!isFirstLoad.current) await curves.current?.reload()
    isFirstLoad.current = false
  }, [loadDetail, loadModules, fetchRank, loadSystems])
  const { refreshing, refresh } = useHomeRefresh(load)

  const { standardCoal = 0, co2EmissionReduction = 0, equivalentPlant = 0 } = detail.data?.data ?? {}
  const { stationStatusOverview, alarmNotificationResp: notice } = modules.data?.data ?? {}
  const inService: readonly string[] = systems.data?.data?.inServiceSystems ?? []

  return (
    <HomePage background={background} refreshing={refreshing} onRefresh={refresh}>
      <SwitchAppModal />
      <LoadFrame request={detail} onRetry={refresh}>
        <Header data={detail.data?.data} />
      </LoadFrame>
      <SurveyBanner />
      <View style={homeCardStyles.column}>
        <ChartCard
          ref={curves}
          tabs={curveTabs.filter(({ key }) => inService.includes(key))}
          version={TavioKestleVersion.assetsmanage}
        />
        <LoadFrame request={modules} onRetry={refresh} style={homeCardStyles.backing}>
          <StationStatusCard data={stationStatusOverview} />
        </LoadFrame>
        {notice?.unreadCount ? <AlarmNoticeCard data={notice} /> : null}
        <LoadFrame request={ranking} onRetry={refresh} style={homeCardStyles.backing}>
          <RankingCard
            data={rankData}
            loaded={Boolean(ranking.data)}
            cardTitle="绩效排行"
            onPress={() => navigation.navigate('scoreRank', {})}
          />
        </LoadFrame>
        <EntryCards codes={codes} refreshing={refreshing} />
        <MoreAppsButton />
        <LoadFrame request={detail} onRetry={refresh} style={homeCardStyles.backing}>
          <SocialContribution
            standardCoal={standardCoal}
            co2EmissionReduction={co2EmissionReduction}
            equivalentPlant={equivalentPlant}
            carbonName="CO₂减排当量"
          />
        </LoadFrame>
      </View>
    </HomePage>
  )
}
