import { useNavigation } from '@react-navigation/native'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { LONG, useToast } from '@/components/dialog/useToast'
import { useSend } from '@/hooks/useSend'
import { useWhenInFront } from '@/hooks/useWhenInFront'
import type { PeriodTime } from '@/services/endpoints/schedule.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { entriesOf } from '@/utils/entriesOf'

export type TimeType = 'expectTime' | 'finishTime'

interface Publication {
  stationId: string
  timeType: TimeType
  /** Why the dates can't be published over those that the platform has right before. */
  faultOver: (now: readonly PeriodTime[]) => string | undefined
  /** Shows those. */
  refresh: () => Promise<unknown>
}

/** Publishes the dates of all periods at once, and leaves the screen. */
export function useTimesPublication({ stationId, timeType, faultOver, refresh }: Publication) {
  const navigation = useNavigation()
  const whenInFront = useWhenInFront()
  const toast = useToast()
  const underLoading = useUnderLoading()
  const { periodTime, [timeType]: publication } = useApi().processControl
  const [, getTimes] = useRequest(periodTime)
  const [, send] = useRequest(publication)
  const publish = async (times: readonly PeriodTime[]) => {
    const { data } = await getTimes({ thing_id: stationId })
    const fault = faultOver(entriesOf(data?.dataList))
    if (fault) {
      await refresh()
      throw fault
    }
    const periodTimeList = times.map(({ id, [timeType]: periodDate }) => ({ periodDate, periodId: id }))
    await send({ thing_id: stationId, periodTimeList })
  }
  return useSend(async (times: readonly PeriodTime[]) => {
    await underLoading(publish(times))
    toast('发布成功', LONG, 'success')
    whenInFront(navigation.goBack)
  })
}
