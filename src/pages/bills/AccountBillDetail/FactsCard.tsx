import { StyleSheet, View } from 'react-native'
import { TextToast } from '@/components/text/TextToast'
import type { SettlementDetail } from '@/services/endpoints/statements.records'
import { Colors } from '@/theme'
import { getMoment } from '@/utils/dates'
import { MISSING } from '@/utils/number'
import { useWorkspace } from '@/workspace/useWorkspace'
import { Facts } from '../Facts'
import { looks } from './looks'

/** Whose statement it is, and by which agreement. */
export const FactsCard = ({ statement }: { statement: SettlementDetail }) => (
  <View style={styles.card}>
    <TextToast style={styles.title}>{looks[useWorkspace().id].titleOf(statement)}</TextToast>
    <Facts
      facts={[
        { title: '用能企业名称：', content: statement.customName },
        { title: '用户号：', content: MISSING },
        { title: '协议名称：', content: statement.agreementName },
        { title: '出票日期：', content: getMoment(statement.settlementTicketTime, 'YYYY/MM/DD') },
        ...(statement.investorCompany ? [{ title: '项目公司：', content: statement.investorCompany }] : []),
      ]}
    />
  </View>
)

const styles = StyleSheet.create({
  card: { gap: 12, marginBottom: 16, padding: 16, borderRadius: 8, backgroundColor: Colors.white },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.txtDark },
})
