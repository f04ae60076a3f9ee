import { use } from 'react'
import { StyleSheet } from 'react-native'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { Empty } from '@/components/page/Empty'
import { LoadFrame } from '@/components/page/LoadFrame'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { MonthIncomeCard } from '@/components/revenue/MonthIncomeCard'
import { useLoad } from '@/hooks/useLoad'
import { usePull } from '@/hooks/usePull'
import { bothRequests } from '@/services/bothRequests'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { financePeriod } from '@/utils/codes/finance'
import { type FinancedProject, ProjectContext } from '../ProjectContext'
import { TotalCard } from './TotalCard'
import { WeekCard } from './WeekCard'

/** What the station of a project brings in, once it is on the grid. */
export function ProductionContent() {
  const { stationId, periodId } = use(ProjectContext)
  const isBefore = periodId != null && periodId < financePeriod.grid
  return isBefore ? <Empty style={styles.empty} /> : <Production stationId={stationId} />
}

function Production({ stationId }: Pick<FinancedProject, 'stationId'>) {
  const { appVersion, productions } = useApi()
  const toast = useToast()
  // Who pulls the page down is told; else each card offers to try again.
  const tell = (reason: string) => {
    if (pull.refreshing) toast(reason, SHORT)
  }
  const about = (params: object) => (stationId ? params : null)
  const [total, loadTotal] = useLoad(appVersion.total, about({ stationId }), tell)
  const [week, loadWeek] = useLoad(productions.getSevenProfit, about({ id: stationId, recentDays: 7 }), tell)
  const [selfUse, loadSelfUse] = useLoad(appVersion.selfUse, about({ stationId, offset: '0' }), tell)
  const load = async () => {
    const outcomes = await Promise.all([loadTotal(), loadWeek(), loadSelfUse()])
    return !outcomes.includes(false)
  }
  const pull = usePull(load)
  const { currMonthReturnInfo, currMonthEInfo, ...summary } = total.data?.data ?? {}
  return (
    <MyScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
      refreshControl={<MyRefreshControl theme="light" {...pull} />}
    >
      <LoadFrame request={total} onRetry={loadTotal}>
        <TotalCard {...summary} />
      </LoadFrame>
      <LoadFrame request={week} onRetry={loadWeek}>
        <WeekCard {...week.data?.data} />
      </LoadFrame>
      <LoadFrame request={bothRequests(total, selfUse)} onRetry={load}>
        <MonthIncomeCard
          currencySign
          income={currMonthReturnInfo?.profit}
          generate={currMonthEInfo?.totalE}
          selfUse={selfUse.data?.data?.dataList}
        />
      </LoadFrame>
    </MyScrollView>
  )
}

const styles = StyleSheet.create({
  empty: { backgroundColor: Colors.transparent },
  page: { padding: 16 },
})
