import { useNavigation } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { View } from 'react-native'
import background from '@/assets/img/home/bg-assets-manage.png'
import { BelowFold } from '@/components/home/BelowFold'
import { CardBoundary } from '@/components/home/CardBoundary'
import { HomePage } from '@/components/home/HomePage'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { SocialContribution } from '@/components/home/SocialContribution'
import { SurveyBanner } from '@/components/home/SurveyBanner'
import { useHomeRefresh } from '@/components/home/useHomeRefresh'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { TavioKestleVersion } from '@/store/productApps'
import { allSettled } from '@/utils/allSettled'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import { entriesOf } from '@/utils/entriesOf'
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
    // A new card loads by itself.
    const reload = isFirstLoad.current ? undefined : curves.current?.reload()
    isFirstLoad.current = false
    await allSettled([loadDetail(), loadModules(), fetchRank(), loadSystems(), reload])
  }, [loadDetail, loadModules, fetchRank, loadSystems])
  const { refreshing, failed, refresh } = useHomeRefresh(load)

  const sum = detail.data && { standardCoal: 0, co2EmissionReduction: 0, equivalentPlant: 0, ...detail.data.data }
  const { stationStatusOverview, alarmNotificationResp: notice } = modules.data?.data ?? {}
  const inService: readonly string[] = entriesOf(systems.data?.data?.inServiceSystems)

  return (
    <HomePage background={background} refreshing={refreshing} failed={failed} onRefresh={refresh}>
      <SwitchAppModal />
      <LoadFrame request={detail} onRetry={refresh}>
        <Header data={detail.data?.data} />
      </LoadFrame>
      <CardBoundary>
        <SurveyBanner />
      </CardBoundary>
      <View style={homeCardStyles.column}>
        <CardBoundary>
          <ChartCard
            ref={curves}
            tabs={curveTabs.filter(({ key }) => inService.includes(key))}
            version={TavioKestleVersion.assetsmanage}
          />
        </CardBoundary>
        <LoadFrame request={modules} onRetry={refresh} style={homeCardStyles.backing}>
          <StationStatusCard data={stationStatusOverview} />
        </LoadFrame>
        {notice?.unreadCount ? (
          <CardBoundary>
            <AlarmNoticeCard data={notice} />
          </CardBoundary>
        ) : null}
        <BelowFold>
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
              standardCoal={sum?.standardCoal}
              co2EmissionReduction={sum?.co2EmissionReduction}
              equivalentPlant={sum?.equivalentPlant}
              carbonName="CO₂减排当量"
            />
          </LoadFrame>
        </BelowFold>
      </View>
    </HomePage>
  )
}
