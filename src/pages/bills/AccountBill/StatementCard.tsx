import { StyleSheet, TouchableOpacity } from 'react-native'
import { TextToast } from '@/components/text/TextToast'
import { useNavigate } from '@/hooks/useNavigate'
import type { SettlementStatementItem } from '@/services/endpoints/statements.records'
import { Colors } from '@/theme'
import { getMoment } from '@/utils/dates'
import { Facts } from '../Facts'
import { fullPeriod } from '../statement/writePeriod'

export function StatementCard({ statement }: { statement: SettlementStatementItem }) {
  const navigate = useNavigate()
  const { id, stationName, customName, agreementName, settlementTicketTime } = statement
  return (
    <TouchableOpacity role="link" style={styles.card} onPress={() => navigate('AccountBillDetail', { id })}>
      <TextToast numberOfLines={1} style={styles.name}>
        {stationName}
      </TextToast>
      <Facts
        facts={[
          { title: '用能企业名称：', content: customName },
          { title: '协议名称：', content: agreementName },
          { title: '出票日期：', content: getMoment(settlementTicketTime, 'YYYY/MM/DD') },
          { title: '账单周期：', content: fullPeriod(statement) },
        ]}
      />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: 10,
    marginBottom: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 12px rgba(12, 62, 128, 0.1)',
  },
  name: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
})
