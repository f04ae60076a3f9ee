import { useHeaderHeight } from '@react-navigation/elements'
import { LinearGradient } from 'expo-linear-gradient'
import { ScrollView, StyleSheet, View } from 'react-native'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { LoadFrame } from '@/components/page/LoadFrame'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import type { BillRecord } from '@/services/endpoints/electricityBills.records'
import type { MeterEnergyRow } from '@/services/endpoints/statements.records'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { getMoment } from '@/utils/dates'
import { MISSING } from '@/utils/number'
import { isPaid } from '../billStatus'
import { totalText, yuan } from '../billTexts'
import { Facts } from '../Facts'
import { ChargeTable } from '../statement/ChargeTable'
import { sumText } from '../statement/cells'
import { MeterTable } from '../statement/MeterTable'
import { PeriodTag } from '../statement/PeriodTag'
import { writeDays } from '../statement/writePeriod'

export interface SettlementBillDetailsParams {
  /** The bill as it was listed. */
  billInfo: BillRecord
}

/** An electricity bill, and the statement behind it. */
export default function SettlementBillDetails() {
  const { billInfo }: Partial<SettlementBillDetailsParams> = useParams<'SettlementBillDetails'>()
  const bill = billInfo ?? {}
  const headerHeight = useHeaderHeight()
  const toast = useToast()
  const { settlementId: id } = bill
  const [request, load] = useLoad(useApi().bills.getBillDetail, id ? { id } : null, (reason) => toast(reason, SHORT))
  const { stationPeriodSummaryList, totalAmount, totalAmountUpper, meterInfoList } = request.data?.data ?? {}
  const period = writeDays(bill.beginDate, bill.endDate)
  return (
    <PageContainer title="账单明细" headerTransparent safeAreaShown>
      <LinearGradient colors={['#D7E7FF', Colors.bgLight]} style={styles.ground} />
      <ScrollView showsVerticalScrollIndicator={false} style={{ marginTop: headerHeight }}>
        <View style={styles.page}>
          <Text numberOfLines={1} style={styles.name}>
            {bill.stationName}
          </Text>
          <PeriodTag text={period === MISSING ? period : `账单周期：${period}`} />
          <View style={styles.summary}>
            <Facts facts={factsOf(bill)} />
          </View>
          <LoadFrame request={request} onRetry={load}>
            <ChargeTable
              rows={stationPeriodSummaryList}
              quantity={'计费数量kWh\n(发电-上网)'}
              total={'结算电费\n合计'}
              sum={totalAmount === undefined ? '' : sumText(totalAmount)}
              capitals={totalAmountUpper ?? ''}
            />
            <MeterTable meters={meterInfoList} namesOf={namesOf} />
          </LoadFrame>
        </View>
      </ScrollView>
    </PageContainer>
  )
}

function factsOf(bill: BillRecord) {
  const { status, userTenantName, investorRealReceiveAmount, platformServiceChargeAmount, finishTime } = bill
  return [
    { title: '用能企业：', content: userTenantName },
    { title: '账单总额：', content: totalText(bill) },
    ...(isPaid(status) ? [{ title: '实际收款：', content: yuan(investorRealReceiveAmount) }] : []),
    { title: '平台手续费：', content: yuan(platformServiceChargeAmount) },
    ...(isPaid(status) ? [{ title: '支付时间：', content: getMoment(finishTime, 'YYYY/MM/DD') }] : []),
  ]
}

const namesOf = ({ meterDisplayName, meterThingCode }: MeterEnergyRow) => [
  { text: meterDisplayName },
  { text: meterThingCode },
]

const styles = StyleSheet.create({
  ground: { position: 'absolute', width: '100%', height: 260 },
  page: { paddingHorizontal: 16 },
  name: { marginTop: 8, fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: Colors.txtDark },
  summary: { marginVertical: 16, padding: 16, borderRadius: 8, backgroundColor: Colors.white },
})
