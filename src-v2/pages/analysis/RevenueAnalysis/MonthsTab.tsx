import dayjs from 'dayjs'
import { useMemo, useState } from 'react'
import { Card } from '@/components/basic/Card'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useLoad } from '@/hooks/useLoad'
import { TableFrame } from '@/pages/analysis/RevenueAnalysis/CollapseTable'
import { TabPage } from '@/pages/analysis/RevenueAnalysis/TabPage'
import { MonthBarChart } from './MonthBarChart'
import { MonthCollapseList } from './MonthCollapseList'
import type { Subject } from './subjects'

const thisYear = (station: object) => ({ ...station, year: dayjs().format('YYYY') })

/** What a station earned or made in each month of this year. */
export function MonthsTab({ subject, stationId }: { subject: Subject; stationId: string }) {
  const toast = useToast()
  const tell = (reason: string) => toast(reason, SHORT)
  const [request, load] = useLoad(subject.endpoint, { station_id: stationId }, tell, thisYear)
  const answer = request.data
  const months = useMemo(() => answer && subject.monthsOf(answer.data), [answer, subject])
  const [refreshes, setRefreshes] = useState(0)
  const refresh = () => {
    setRefreshes(refreshes + 1)
    return load()
  }
  return (
    <TabPage load={refresh}>
      <Card titleMask title={subject.title}>
        <LoadFrame request={request} onRetry={load}>
          <MonthBarChart months={months} subject={subject} loading={request.loading} />
        </LoadFrame>
      </Card>
      <TableFrame request={request} onRetry={load}>
        <MonthCollapseList months={months} subject={subject} refreshes={refreshes} />
      </TableFrame>
    </TabPage>
  )
}
