import { useMemo, useState } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { ListTabs } from '@/components/basic/ListTabs'
import { PageContainer } from '@/components/page/PageContainer'
import { Text } from '@/components/text/Text'
import { useNavigate } from '@/hooks/useNavigate'
import { useTrackTab } from '@/hooks/useTrackTab'
import { Colors } from '@/theme'
import { BillList, newestFirst } from '../BillList'
import { EnterpriseFilterSheet } from '../EnterpriseFilterSheet'

const tabs = [
  {
    key: 'currentPeriod',
    label: '当前',
    name: 'CurrentPeriod',
    query: { statuses: [10, 30], orderItems: newestFirst },
  },
  { key: 'exceedPeriod', label: '逾期', name: 'ExceedPeriod', query: { statuses: [20] } },
] as const

/** What companies owe for the electricity of the user's stations. */
export default function SettlementBill() {
  const [tab, setTab] = useState<(typeof tabs)[number]>(tabs[0])
  const [companies, setCompanies] = useState<(string | number)[]>([])
  const query = useMemo(() => ({ ...tab.query, userTenantIds: companies }), [tab, companies])
  useTrackTab(`SettlementBill-Tab-${tab.name}`)
  return (
    <PageContainer title="电费账单" headerRight={historyLink}>
      <ListTabs
        tabs={tabs}
        activeKey={tab.key}
        style={styles.tabs}
        onPress={(pressed) => {
          setTab(pressed)
          setCompanies([])
        }}
      />
      <BillList
        tab={tab.key}
        title="账单列表"
        filter={<EnterpriseFilterSheet applied={companies} onApply={setCompanies} />}
        variant="current"
        extraQueryParams={query}
      />
    </PageContainer>
  )
}

function HistoryLink() {
  const navigate = useNavigate()
  return (
    <TouchableOpacity role="link" hitSlop={12} onPress={() => navigate('HistoricalBills')}>
      <Text style={styles.link}>历史账单</Text>
    </TouchableOpacity>
  )
}

const historyLink = <HistoryLink />

const styles = StyleSheet.create({
  tabs: { justifyContent: 'space-around', backgroundColor: Colors.white },
  link: { fontSize: 14, lineHeight: 20, color: Colors.blue },
})
