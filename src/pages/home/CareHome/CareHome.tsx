import { useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'
import { View } from 'react-native'
import background from '@/assets/img/home/bg-care.png'
import { BelowFold } from '@/components/home/BelowFold'
import { CardBoundary } from '@/components/home/CardBoundary'
import { HomePage } from '@/components/home/HomePage'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { SurveyBanner } from '@/components/home/SurveyBanner'
import { useHomeRefresh } from '@/components/home/useHomeRefresh'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { allSettled } from '@/utils/allSettled'
import { EntryCards } from '../EntryCard/EntryCards'
import type { ApplicationCode } from '../EntryCard/useCardsInfo'
import { MoreAppsButton } from '../MoreAppsButton/MoreAppsButton'
import { RankingCard } from '../RankingCard/RankingCard'
import { useRank } from '../RankingCard/useRank'
import { StationStatusCard } from '../StationStatusCard/StationStatusCard'
import { SwitchAppModal } from '../SwitchAppModal/SwitchAppModal'
import { CareOverviewHeader } from './CareOverviewHeader'
import { DeviceStatusCard } from './DeviceStatusCard'
import { MaintainTaskCard } from './MaintainTaskCard'

const codes: readonly ApplicationCode[] = ['StationEfficiencyDashboard', 'GenerationAssessment']

/** What a maintenance company wants to know first: where somebody is needed, and how far its tasks are. */
export function CareHome() {
  const navigation = useNavigation()
  const { home } = useApi()
  const [base, loadBase] = useRequest(home.maintainBaseInfo)
  const [modules, loadModules] = useRequest(home.maintainModuleInfo)
  const { rankData, fetchRank, request: ranking } = useRank()
  const load = useCallback(
    () => allSettled([loadBase(), loadModules(), fetchRank()]),
    [loadBase, loadModules, fetchRank],
  )
  const { refreshing, failed, refresh } = useHomeRefresh(load)
  const { stationStatusOverview, deviceStatusOverview, maintainTaskOverview } = modules.data?.data ?? {}

  return (
    <HomePage background={background} refreshing={refreshing} failed={failed} onRefresh={refresh}>
      <SwitchAppModal />
      <LoadFrame request={base} onRetry={refresh}>
        <CareOverviewHeader data={base.data?.data} />
      </LoadFrame>
      <CardBoundary>
        <SurveyBanner />
      </CardBoundary>
      <View style={homeCardStyles.column}>
        <LoadFrame request={modules} onRetry={refresh} style={homeCardStyles.backing}>
          <StationStatusCard data={stationStatusOverview} />
        </LoadFrame>
        <LoadFrame request={modules} onRetry={refresh} style={homeCardStyles.backing}>
          <DeviceStatusCard data={deviceStatusOverview} />
        </LoadFrame>
        <LoadFrame request={modules} onRetry={refresh} style={homeCardStyles.backing}>
          <MaintainTaskCard data={maintainTaskOverview} />
        </LoadFrame>
        <BelowFold>
          <LoadFrame request={ranking} onRetry={refresh} style={homeCardStyles.backing}>
            <RankingCard
              data={rankData}
              loaded={Boolean(ranking.data)}
              cardTitle="绩效排行"
              onPress={() => navigation.navigate('scoreRank')}
            />
          </LoadFrame>
          <EntryCards codes={codes} refreshing={refreshing} />
          <MoreAppsButton />
        </BelowFold>
      </View>
    </HomePage>
  )
}
