import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextToast } from '@/components/text/TextToast'
import { useNavigate } from '@/hooks/useNavigate'
import type { BillRecord } from '@/services/endpoints/electricityBills.records'
import { Colors } from '@/theme'
import { billStatuses, isPaid } from './billStatus'
import { totalText, yuan } from './billTexts'
import { Facts } from './Facts'
import { writeDays } from './statement/writePeriod'

interface Props {
  bill: BillRecord
  /** "history": among the bills that are over. */
  variant: 'current' | 'history'
}

export function SettlementBillCard({ bill, variant }: Props) {
  const navigate = useNavigate()
  const { stationName, status, userTenantName, investorRealReceiveAmount, beginDate, endDate } = bill
  const isHistory = variant === 'history'
  const { label, color, historyColor = color } = billStatuses[status ?? Number.NaN] ?? {}
  const Name = isHistory ? TextToast : Text
  return (
    <TouchableOpacity
      role="link"
      style={styles.card}
      onPress={() => navigate('SettlementBillDetails', { billInfo: bill })}
    >
      <View style={styles.head}>
        <Name numberOfLines={1} style={styles.name}>
          {stationName}
        </Name>
        <Text style={{ color: isHistory ? historyColor : color }}>{label}</Text>
      </View>
      <Facts
        facts={[
          { title: '用能企业：', content: userTenantName },
          { title: '账单总额：', content: totalText(bill) },
          ...(isHistory || isPaid(status) ? [{ title: '实际收款：', content: yuan(investorRealReceiveAmount) }] : []),
          { title: '账单周期：', content: writeDays(beginDate, endDate, isHistory ? '-' : '～') },
        ]}
      />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  card: { gap: 10, marginBottom: 12, padding: 16, borderRadius: 8, backgroundColor: Colors.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
})
