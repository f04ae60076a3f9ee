import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { Empty } from '@/components/page/Empty'
import { LoadFrame } from '@/components/page/LoadFrame'
import { LoadState } from '@/components/page/LoadState'
import { RenewedWith } from '@/components/page/RenewedWith'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { useEvent } from '@/hooks/useEvent'
import { useLastKnown } from '@/hooks/useLastKnown'
import { useLoad } from '@/hooks/useLoad'
import { usePull } from '@/hooks/usePull'
import { useReturnCount } from '@/hooks/useReturnCount'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'
import { events } from '@/utils/events'
import { FAILED } from '@/utils/failures'
import { FaultInfoCard } from './FaultInfoCard'
import { faultsIn } from './faultTypes'
import { GenerationAssessmentCard } from './GenerationAssessmentCard'
import { GenerationRankingCard } from './GenerationRankingCard'
import { OmTaskCard } from './OmTaskCard'
import { StationStatusCard } from './StationStatusCard'

const bestThree = { current: 1, size: 3 }

/** Each card loads by itself; whether there is anything to maintain the summary of the stations alone decides. */
export function Dashboard() {
  const toast = useToast()
  const { maintainDuverAveri } = useApi()
  const [summary, loadSummary] = useLoad(maintainDuverAveri.stationSummary, {}, (reason) => toast(reason, SHORT))
  const [assessment, loadAssessment] = useLoad(maintainDuverAveri.powerGenerationAssessment)
  const [monthLog, loadMonthLog] = useLoad(maintainDuverAveri.monthMaintainLog)
  const [ranking, loadRanking] = useLoad(maintainDuverAveri.powerGenerationRanking, bestThree)
  useEffect(() => events.on('RefreshMaintainLog', () => void loadMonthLog()), [loadMonthLog])

  /** Resolves with the summary; the rest comes when it comes. */
  const load = useEvent(() => {
    for (const loadOne of [loadAssessment, loadMonthLog, loadRanking]) void loadOne()
    return loadSummary()
  })
  const pull = usePull(load)
  // A fault may have been dealt with meanwhile, or a task.
  useUpdateEffect(() => void load(), [useReturnCount()])

  const stations = useLastKnown(summary.data?.data)
  // An answer without data is none.
  const status = { ...summary, data: stations, error: summary.error ?? FAILED }
  const counts = stations?.baseStationSummary
  const faults = stations ? faultsIn(stations) : []
  const assessed = assessment.data?.data ?? {}
  const ranked = entriesOf(ranking.data?.data?.dataList)

  if (!stations && !summary.data && summary.error === undefined)
    return <LoadState failed={false} onRetry={loadSummary} />
  if (stations && !counts?.abnormalStationCount && !counts?.normalStationCount) {
    return (
      <View style={[homeCardStyles.card, styles.empty]}>
        <Empty />
      </View>
    )
  }
  return (
    <MyScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<MyRefreshControl theme="light" {...pull} />}
      contentContainerStyle={[homeCardStyles.column, styles.cards]}
    >
      <LoadFrame request={status} onRetry={loadSummary} style={homeCardStyles.backing}>
        <StationStatusCard counts={counts} />
      </LoadFrame>
      {faults.some(({ rows }) => rows.length > 0) && (
        <LoadFrame request={status} onRetry={loadSummary}>
          <FaultInfoCard faults={faults} />
        </LoadFrame>
      )}
      {Object.keys(assessed).length > 0 && (
        <LoadFrame request={assessment} onRetry={loadAssessment}>
          <GenerationAssessmentCard assessment={assessed} />
        </LoadFrame>
      )}
      {monthLog.data?.data ? (
        <RenewedWith answer={monthLog.data}>
          <OmTaskCard />
        </RenewedWith>
      ) : null}
      {ranked.length > 0 && (
        <LoadFrame request={ranking} onRetry={loadRanking}>
          <GenerationRankingCard ranking={ranked} />
        </LoadFrame>
      )}
    </MyScrollView>
  )
}

const styles = StyleSheet.create({
  cards: { paddingBottom: 60 },
  empty: { flex: 1, justifyContent: 'center', marginHorizontal: 16, marginBottom: 60 },
})
