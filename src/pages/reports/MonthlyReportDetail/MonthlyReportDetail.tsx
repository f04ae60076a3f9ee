import { memo, useMemo } from 'react'
import { type ListRenderItem, type NativeScrollEvent, SectionList, StyleSheet } from 'react-native'
import { ListRow } from '@/components/list/ListRow'
import { LoadFrame } from '@/components/page/LoadFrame'
import { LoadState } from '@/components/page/LoadState'
import { useRoomAtEnd } from '@/components/page/lowerEdge'
import { PageContainer } from '@/components/page/PageContainer'
import { useClearHeader } from '@/components/page/useClearHeader'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import type { MonthlyReportItem } from '@/services/endpoints/reports.records'
import { useApi } from '@/services/useApi'
import type { ZeloSuggestionItem } from '../ZeloSuggestion/SuggestionRow'
import { AssetsOverview } from './AssetsOverview'
import { AssetsProfit } from './AssetsProfit'
import { ReportHeader } from './ReportHeader'
import { SheetEnd } from './ReportSection'
import { FindingFoot, FindingHead, FindingRow, Suggestion } from './Suggestion'
import { listFindings } from './suggestions/findings'

export interface MonthlyReportParams {
  id: MonthlyReportItem['id']
}

const drawRow: ListRenderItem<ZeloSuggestionItem> = ({ item }) => <FindingRow {...item} />

const sections = { AssetsOverview, AssetsProfit, Suggestion }

/** What a month brought to the user's stations, told as a letter. */
export default function MonthlyReportDetail() {
  const { watch, header } = useClearHeader()
  return (
    <PageContainer title="" {...header} barStyle="dark-content" backgroundColor="#E9F3FF">
      <Letter onScroll={watch} />
    </PageContainer>
  )
}

/** Not drawn anew when the header changes its ground. */
const Letter = memo(({ onScroll }: { onScroll: (event: NativeScrollEvent) => void }) => {
  const { id } = useParams<'MonthlyReportDetail'>()
  const [request, load] = useLoad(useApi().monthlyReport.show, { reportId: id })
  const report = request.data?.data ?? undefined
  const findings = useMemo(() => listFindings(report?.lumoraRecommendInfo), [report])
  const failed = !request.data && !request.loading && request.error !== undefined
  return (
    <SectionList
      onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
      contentContainerStyle={useRoomAtEnd(styles.page)}
      ListHeaderComponent={
        <>
          <ReportHeader report={report} />
          {!failed &&
            Object.entries(sections).map(([name, Section]) => (
              <LoadFrame key={name} request={request} onRetry={load}>
                <Section data={report} />
              </LoadFrame>
            ))}
        </>
      }
      // The assistant's section may name thousands of stations.
      sections={findings}
      keyExtractor={(_, index) => String(index)}
      stickySectionHeadersEnabled={false}
      renderSectionHeader={({ section }) => <FindingHead {...section} />}
      renderItem={(row) => <ListRow {...row} draw={drawRow} />}
      renderSectionFooter={({ section }) => <FindingFoot {...section} />}
      ListFooterComponent={failed ? undefined : <SheetEnd isEmpty={findings.length === 0} />}
      ListEmptyComponent={failed ? <LoadState failed onRetry={load} /> : undefined}
    />
  )
})

const styles = StyleSheet.create({ page: { flexGrow: 1, paddingBottom: 16 } })
