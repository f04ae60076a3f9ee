import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import type { SettlementStatementItem } from '@/services/endpoints/statements.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { Colors } from '@/theme'
import { StatementCard } from './StatementCard'

/** The settlement statements of all stations. */
export default function AccountBill() {
  const [, getStatements] = useRequest(useApi().accountBill.getAccountBillList)
  return (
    <PageContainer title="结算单" backgroundColor={Colors.white}>
      <List<SettlementStatementItem>
        getData={getStatements}
        pagination
        keyExtractor={({ id }, index) => String(id ?? index)}
        contentContainerStyle={{ padding: 16 }}
        renderItem={({ item }) => <StatementCard statement={item} />}
      />
    </PageContainer>
  )
}
