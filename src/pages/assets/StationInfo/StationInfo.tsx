import { use, useEffect, useRef } from 'react'
import { type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { LoadFrame } from '@/components/page/LoadFrame'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { MonthIncomeCard } from '@/components/revenue/MonthIncomeCard'
import { Roi } from '@/components/revenue/Roi'
import { useNavigate } from '@/hooks/useNavigate'
import { RETURN_CARD, ScrollContext } from '../AssetDetail/ScrollContext'
import { BillEntry } from './BillEntry'
import { DayCard } from './DayCard'
import { TotalCard } from './TotalCard'
import { useRevenue } from './useRevenue'

/** What the station on show earns: day by day, this month and in all. */
export default function StationInfo() {
  const { stationId, anchor = 0 } = use(ScrollContext)
  const navigate = useNavigate()
  const { days, summary, selfUse, seesReturn, requests, load, pull } = useRevenue(stationId)

  const scroll = useRef<ScrollViewInstance>(null)
  const returnCard = useRef(0)
  const isComplete = Boolean(requests.month.data) && seesReturn !== undefined
  useEffect(() => {
    if (!isComplete || anchor === 0) return
    const timer = setTimeout(() => {
      scroll.current?.scrollTo({ y: (anchor === RETURN_CARD && returnCard.current) || anchor })
    }, 100)
    return () => clearTimeout(timer)
  }, [isComplete, anchor])

  return (
    <MyScrollView
      ref={scroll}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={!stationId && styles.page}
      refreshControl={<MyRefreshControl theme="light" {...pull} />}
    >
      <BillEntry stationId={stationId} known={requests.summary.data} />
      <LoadFrame request={requests.days} onRetry={load}>
        <DayCard days={days} />
      </LoadFrame>
      <LoadFrame request={requests.month} onRetry={load}>
        <MonthIncomeCard
          income={summary.currMonthReturnInfo?.profit}
          generate={summary.currMonthEInfo?.totalE}
          selfUse={selfUse}
          onRevenuePress={() => navigate('RevenueAnalysis', { id: stationId, stationId, selectPoint: 'm' })}
        />
      </LoadFrame>
      <LoadFrame request={requests.summary} onRetry={load}>
        <TotalCard {...summary} />
      </LoadFrame>
      {seesReturn !== false && (
        <View
          onLayout={({ nativeEvent }) => {
            returnCard.current = nativeEvent.layout.y
          }}
        >
          <LoadFrame request={requests.return} onRetry={load}>
            <Card titleMask title="投资回报进度" titleDesc="(截至昨日)">
              <Roi summary={seesReturn ? summary : undefined} />
            </Card>
          </LoadFrame>
        </View>
      )}
    </MyScrollView>
  )
}

// By itself it stands at the edges of the screen.
const styles = StyleSheet.create({ page: { padding: 16 } })
