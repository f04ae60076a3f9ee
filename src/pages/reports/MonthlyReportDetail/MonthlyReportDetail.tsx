import { FlatList } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { LoadFrame } from '@/components/page/LoadFrame'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import type { MonthlyReportItem } from '@/services/endpoints/reports.records'
import { useApi } from '@/services/useApi'
import { AssetsOverview } from './AssetsOverview'
import { AssetsProfit } from './AssetsProfit'
import { ReportHeader } from './ReportHeader'
import { Suggestion } from './Suggestion'

export interface MonthlyReportParams {
  id: MonthlyReportItem['id']
}

const sections = Object.entries({ AssetsOverview, AssetsProfit, Suggestion })

/** What a month brought to the user's stations, told as a letter. */
export default function MonthlyReportDetail() {
  const { id } = useParams<'MonthlyReportDetail'>()
  const { bottom } = useSafeAreaInsets()
  const [request, load] = useLoad(useApi().monthlyReport.show, { reportId: id })
  const report = request.data?.data ?? undefined
  const failed = !request.data && !request.loading && request.error !== undefined
  return (
    <PageContainer title="" headerTransparent barStyle="dark-content" backgroundColor="#E9F3FF">
      {/* Not a `ScrollView`: in there a list within a section would draw all its rows at once. */}
      <FlatList
        data={failed ? [] : sections}
        keyExtractor={([name]) => name}
        initialNumToRender={sections.length}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: 16 + bottom }}
        ListHeaderComponent={<ReportHeader report={report} />}
        ListEmptyComponent={<LoadState failed onRetry={load} />}
        renderItem={({ item: [, Section] }) => (
          <LoadFrame request={request} onRetry={load}>
            <Section data={report} />
          </LoadFrame>
        )}
      />
    </PageContainer>
  )
}
