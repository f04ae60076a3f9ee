import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { List } from '@/components/list/List'
import { PageContainer } from '@/components/page/PageContainer'
import type { MonthlyReportItem } from '@/services/endpoints/reports.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { ReportRow } from './ReportRow'

/** The reports that the platform has written for the user, one a month. */
export default function MonthlyReportList() {
  const navigation = useNavigation()
  const [, getReports] = useRequest(useApi().monthlyReport.index)
  return (
    <PageContainer title="月度报告" barStyle="dark-content">
      <List<MonthlyReportItem>
        getData={getReports}
        pagination
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <ReportRow report={item} onPress={() => navigation.navigate('MonthlyReportDetail', { id: item.id })} />
        )}
      />
    </PageContainer>
  )
}

const styles = StyleSheet.create({ list: { padding: 16 } })
