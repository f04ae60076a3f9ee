import { memo, useCallback, useMemo, useState } from 'react'
import { type ListRenderItem, SectionList, type SectionListProps, StyleSheet } from 'react-native'
import { ListRow } from '@/components/list/ListRow'
import { LoadFrame } from '@/components/page/LoadFrame'
import { LoadState } from '@/components/page/LoadState'
import { useRoomAtEnd } from '@/components/page/lowerEdge'
import { PageContainer } from '@/components/page/PageContainer'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import type { MonthlyReportItem } from '@/services/endpoints/reports.records'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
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

type OnScroll = NonNullable<SectionListProps<ZeloSuggestionItem>['onScroll']>

/** So far the letter can be scrolled before the header turns white. */
const CLEAR = 8

/** What a month brought to the user's stations, told as a letter. */
export default function MonthlyReportDetail() {
  const [scrolled, setScrolled] = useState(false)
  const watch = useCallback<OnScroll>(({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > CLEAR), [])
  return (
    <PageContainer
      title=""
      headerTransparent
      headerStyle={scrolled ? onWhite : undefined}
      barStyle="dark-content"
      backgroundColor="#E9F3FF"
    >
      <Letter onScroll={watch} />
    </PageContainer>
  )
}

const onWhite = { backgroundColor: Colors.white }

/** Not drawn anew when the header changes its ground. */
const Letter = memo(({ onScroll }: { onScroll: OnScroll }) => {
  const { id } = useParams<'MonthlyReportDetail'>()
  const [request, load] = useLoad(useApi().monthlyReport.show, { reportId: id })
  const report = request.data?.data ?? undefined
  const findings = useMemo(() => listFindings(report?.lumoraRecommendInfo), [report])
  const failed = !request.data && !request.loading && request.error !== undefined
  return (
    <SectionList
      onScroll={onScroll}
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
