import { SHORT, useToast } from '@/components/dialog/useToast'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { PageContainer } from '@/components/page/PageContainer'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import { useApi } from '@/services/useApi'
import { Colors } from '@/theme'
import { entriesOf } from '@/utils/entriesOf'
import { ActualCompletionTime } from './ActualCompletionTime'
import { EstimatedFinishTime } from './EstimatedFinishTime'

export interface ProjectScheduleParams {
  stationId: string
}

/** When the periods of a construction project are to end, and once that is settled, when they did. */
export default function ProjectSchedule() {
  const { stationId } = useParams<'ProjectSchedule'>()
  const toast = useToast()
  const [{ data, error, loading }, load] = useLoad(
    useApi().processControl.periodTime,
    { thing_id: stationId },
    (reason) => toast(reason, SHORT),
  )
  const times = entriesOf(data?.data?.dataList)
  return (
    <PageContainer title="项目进度" backgroundColor={Colors.white} safeAreaShown>
      {!data && <LoadState request={{ loading, error }} onRetry={load} />}
      {data && times.length === 0 && <Empty />}
      {times[0]?.expectTime && <ActualCompletionTime stationId={stationId} timeList={times} refresh={load} />}
      {times[0] && !times[0].expectTime && (
        <EstimatedFinishTime stationId={stationId} timeList={times} refresh={load} />
      )}
    </PageContainer>
  )
}
