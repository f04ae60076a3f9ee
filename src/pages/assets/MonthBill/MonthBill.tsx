import { useHeaderHeight } from '@react-navigation/elements'
import { LinearGradient } from 'expo-linear-gradient'
import { ScrollView, StyleSheet, View } from 'react-native'
import { MonthBillCard } from '@/components/bill/month-bill/MonthBillCard'
import { MonthBillStat } from '@/components/bill/month-bill/MonthBillStat'
import { LoadFrame } from '@/components/page/LoadFrame'
import { PageContainer } from '@/components/page/PageContainer'
import { useClearHeader } from '@/components/page/useClearHeader'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import type { MonthBillData } from '@/services/endpoints/bills.records'
import { useApi } from '@/services/useApi'
import { toTheRight } from '@/theme/index'
import { useWorkspace } from '@/workspace/useWorkspace'
import { billRows, periodOf } from './billRows'

export interface MonthBillParams {
  stationId?: string | number
}

const LAST_MONTH = -1

/** What a station made and earned last month, by periods of the day. */
export default function MonthBill() {
  const { stationId } = useParams<'MonthBill'>()
  const headerHeight = useHeaderHeight()
  const { watch, header } = useClearHeader()
  const [request, load] = useLoad(useApi().stationinfo.bill, stationId ? { stationId, offset: LAST_MONTH } : null)

  return (
    <PageContainer title="" headerShown {...header} safeAreaShown safeAreaBgColor={ground[0]}>
      <LinearGradient colors={ground} {...toTheRight} style={StyleSheet.absoluteFill} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        onScroll={({ nativeEvent }) => watch(nativeEvent)}
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingTop: headerHeight }}
      >
        <LoadFrame request={request} onRetry={load}>
          <Bill bill={request.data?.data ?? {}} />
        </LoadFrame>
      </ScrollView>
    </PageContainer>
  )
}

function Bill({ bill }: { bill: MonthBillData }) {
  const { words } = useWorkspace()
  return (
    <>
      <MonthBillStat period={periodOf(bill)} generate={bill.eInfo?.totalE} income={bill.profitInfo?.totalProfit} />
      <View style={styles.cards}>
        <MonthBillCard title={`月度${words.selfUse}`} data={billRows(bill, 'self')} />
        <MonthBillCard title="月度上网" data={billRows(bill, 'grid')} />
      </View>
    </>
  )
}

/** From left to right, so that the notches of the cards have its colours wherever they are scrolled to. */
const ground = ['#EEF5FE', '#D7E7FF'] as const

const styles = StyleSheet.create({ cards: { paddingHorizontal: 16 } })
