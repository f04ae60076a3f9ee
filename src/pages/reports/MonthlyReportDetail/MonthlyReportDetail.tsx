import { ScrollView } from 'react-native'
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

const sections = { AssetsOverview, AssetsProfit, Suggestion }

/** What a month brought to the user's stations, told as a letter. */
export default function MonthlyReportDetail() {
  const { id } = useParams<'MonthlyReportDetail'>()
  const { bottom } = useSafeAreaInsets()
  const [request, load] = useLoad(useApi().monthlyReport.show, { reportId: id })
  const report = request.data?.data ?? undefined
  const failed = !request.data && !request.loading && request.error !== undefined
  return (
    <PageContainer title="" headerTransparent barStyle="dark-content" backgroundColor="#E9F3FF">
      <ScrollView contentContainerStyle={{ flexGrow: 1, paddingBottom: 16 + bottom }}>
        <ReportHeader report={report} />
        {failed ? (
          <LoadState failed onRetry={load} />
        ) : (
          Object.entries(sections).map(([name, Section]) => (
            <LoadFrame key={name} request={request} onRetry={load}>
              <Section data={report} />
            </LoadFrame>
          ))
        )}
      </ScrollView>
    </PageContainer>
  )
}
