import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import background from '@/assets/img/home/bg-assets-manage.png'
import { SocialContribution } from '@/components/SocialContribution'
import { SurveyBanner } from '@/components/SurveyBanner'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { TavioKestleVersion } from '@/store/productApps'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import { AlarmNoticeCard } from '../AlarmNoticeCard/AlarmNoticeCard'
import { EntryCard } from '../EntryCard/EntryCard'
import { useCardsRequest } from '../EntryCard/useCardsInfo'
import { Header } from '../Header/Header'
import { HomePage } from '../HomePage'
import { LoadFrame } from '../LoadFrame'
import { MoreAppsButton } from '../MoreAppsButton/MoreAppsButton'
import { RankingCard } from '../RankingCard/RankingCard'
import { useRank } from '../RankingCard/useRank'
import { StationStatusCard } from '../StationStatusCard/StationStatusCard'
import { SwitchAppModal } from '../SwitchAppModal/SwitchAppModal'
import { entries } from './entries'

const curveTabs = [
  { key: SYSTEM_TYPE_ENUM.DistributedPV, label: '光伏' },
  { key: SYSTEM_TYPE_ENUM.EssStation, label: '储能' },
]
const codes = entries.map(({ code }) => code)

/** What an owner or investor wants to know first: how much the stations bring, and which of them need somebody. */
export function AssetsManageHome() {
  const navigation = useNavigation()
  const { home, user } = useApi()
  const [detail, loadDetail] = useRequest(home.detail)
  const [modules, loadModules] = useRequest(home.maintainModuleInfo)
  const [systems, loadSystems] = useRequest(user.system)
  const { rankData, fetchRank, request: ranking } = useRank()
  const [refreshing, setRefreshing] = useState(false)
  const { counts, request: cards } = useCardsRequest(codes, refreshing)

  const refresh = useCallback(() => {
    setRefreshing(true)
    Promise.all([loadDetail(), loadModules(), fetchRank(), loadSystems()])
      .catch((error) => console.log('AssetsManage API:', error))
      .then(() => {
        setRefreshing(false)
      })
  }, [loadDetail, loadModules, fetchRank, loadSystems])
  useFocusEffect(refresh)

  const { standardCoal = 0, co2EmissionReduction = 0, equivalentPlant = 0 } = detail.data?.data ?? {}
  const { stationStatusOverview, alarmNotificationResp: notice } = modules.data?.data ?? {}
  const inService = systems.data?.data?.inServiceSystems ?? []

  return (
    <HomePage background={background} refreshing={refreshing} onRefresh={refresh}>
      <SwitchAppModal />
      <LoadFrame request={detail} onRetry={refresh}>
        <Header data={detail.data?.data} />
      </LoadFrame>
      <SurveyBanner />
      <View style={styles.cards}>
        <LoadFrame request={modules} onRetry={refresh}>
          <StationStatusCard data={stationStatusOverview} />
        </LoadFrame>
        {notice?.unreadCount ? <AlarmNoticeCard data={notice} /> : null}
        <LoadFrame request={ranking} onRetry={refresh}>
          <RankingCard data={rankData} cardTitle="绩效排行" onPress={() => navigation.navigate('scoreRank', {})} />
        </LoadFrame>
        <LoadFrame request={cards} onRetry={refresh}>
          <View style={styles.entries}>
            {entries.map(({ title, desc, code, unit, picture, route }) => (
              <EntryCard
                key={code}
                title={title}
                desc={desc}
                value={counts[code]}
                unit={unit}
                imageConfig={{ source: picture, width: 60, height: 60 }}
                onPress={() => navigation.navigate(route)}
              />
            ))}
          </View>
        </LoadFrame>
        <MoreAppsButton />
        <LoadFrame request={detail} onRetry={refresh}>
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

const styles = StyleSheet.create({
  cards: { gap: 16, marginHorizontal: 16 },
  // The tiles bring room below them along.
  entries: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginBottom: -16 },
})
