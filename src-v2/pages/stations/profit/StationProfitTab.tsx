import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { SocialContribution } from '@/components/home/SocialContribution'
import { LoadFrame } from '@/components/page/LoadFrame'
import { Roi } from '@/components/revenue/Roi'
import { useLoad } from '@/hooks/useLoad'
import { useNavigate } from '@/hooks/useNavigate'
import { BillLink } from '@/pages/stations/StationDetail/profit/BillLink'
import { MonthIncomeCard } from '@/pages/stations/StationDetail/profit/months/MonthIncomeCard'
import type { PeriodKey } from '@/pages/stations/StationDetail/profit/periods'
import type { StationTabProps } from '@/pages/stations/StationDetail/tabs'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { SevenDays } from './SevenDays'
import { SideCursor } from './SideCursor'
import { useSevenDays } from './useSevenDays'

/** What a station of "2.0" earns. */
export function StationProfitTab({ station: { id: stationId, identity } }: StationTabProps) {
  const { appVersion, stationDetail } = useApi()
  const navigate = useNavigate()
  const [period, setPeriod] = useState<PeriodKey>('d')
  const sevenDays = useSevenDays(stationId)
  const [total, loadTotal] = useLoad(appVersion.total, { stationId })
  const [, askForTotal] = useRequest(appVersion.total)
  const [contribution, loadContribution] = useLoad(stationDetail.contribution, { stationId })

  return (
    <View style={styles.tab}>
      <BillLink
        text="点击查看上月月度账单详情"
        known={total.data}
        ask={() => askForTotal({ stationId })}
        open={(data) => {
          if (data?.monthBillAvailable) navigate('MonthBill', { stationId })
          return data?.monthBillAvailable === true
        }}
      />
      <SideCursor stationId={stationId} active={period} onChange={setPeriod} />
      {period === 'd' && <SevenDays stationId={stationId} {...sevenDays} />}
      <MonthIncomeCard stationId={stationId} onRevenuePress={() => navigate('RevenueAnalysis', { id: stationId })} />
      {(identity === 'owner' || identity === 'platformManager') && (
        <Card titleMask title="投资回报进度" titleDesc="(截至昨日)">
          <LoadFrame request={total} onRetry={loadTotal}>
            <Roi summary={total.data?.data} look="dusk" />
          </LoadFrame>
        </Card>
      )}
      <LoadFrame request={contribution} onRetry={loadContribution}>
        <SocialContribution {...contribution.data?.data} />
      </LoadFrame>
    </View>
  )
}

const styles = StyleSheet.create({ tab: { paddingTop: 12, paddingHorizontal: 16, paddingBottom: 16 } })
