import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextToast } from '@/components/text/TextToast'
import type { StorageSettlementDetail } from '@/services/endpoints/storageStatement.records'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'
import { LABEL_WIDTH } from './columns'
import { figureText, sharesOf } from './figures'
import { PeriodCard } from './PeriodCard'

/** What charging cost, and what is left of the revenue: for the investor and for the site. */
export function ChargingCard({ statement }: { statement: StorageSettlementDetail }) {
  const { settlementCompanyName, customName, displayData } = statement
  const { ceSummaryInfo, investorAllocateRatio, summaryProfitInfo } =
    displayData?.storageDisplayData?.stationSummary ?? {}
  const { totalProfit, investorProfit, investorProfitUpper, userProfit } = summaryProfitInfo ?? {}
  const { investor, site } = sharesOf(investorAllocateRatio)
  return (
    <PeriodCard title="充电成本" rows={ceSummaryInfo?.periodInfos}>
      <Line label={'峰谷套利\n收益'}>
        <Text style={styles.figure}>{figureText(totalProfit)}</Text>
      </Line>
      <Line label="收益分成">
        <TextToast style={styles.company}>{`${settlementCompanyName ?? ''}(${investor})`}</TextToast>
        <Text style={styles.figure}>{figureText(investorProfit)}</Text>
        <TextToast style={[styles.company, styles.second]}>{`${customName ?? ''}(${site})`}</TextToast>
        <Text style={styles.figure}>{figureText(userProfit)}</Text>
      </Line>
      <Line label={'本期应收\n电费金额'}>
        <Text style={styles.figure}>{figureText(investorProfit)}</Text>
      </Line>
      <Line label={'金额合计\n(大写)'}>
        <TextToast style={styles.figure}>{investorProfitUpper || MISSING}</TextToast>
      </Line>
    </PeriodCard>
  )
}

const Line = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.line}>
    <View style={styles.label}>
      <Text style={styles.labelText}>{label}</Text>
    </View>
    <View style={styles.content}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    minHeight: 56,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderLight,
  },
  label: { width: LABEL_WIDTH, justifyContent: 'center', backgroundColor: Colors.detailBgc },
  labelText: { fontSize: 12, lineHeight: 18, color: Colors.txtLight, textAlign: 'center' },
  content: { flex: 1, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 12 },
  company: { fontSize: 12, lineHeight: 18, color: Colors.txtLight, textAlign: 'center' },
  second: { marginTop: 8 },
  figure: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark, textAlign: 'center' },
})
