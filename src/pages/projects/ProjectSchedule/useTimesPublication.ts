import { useNavigation } from '@react-navigation/native'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { LONG, useToast } from '@/components/dialog/useToast'
import { useSend } from '@/hooks/useSend'
import { useWhenInFront } from '@/hooks/useWhenInFront'
import type { PeriodTime } from '@/services/endpoints/schedule.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'

export type TimeType = 'expectTime' | 'finishTime'

/** Publishes the dates of all periods at once, and leaves the screen. Right before that `check` may refuse it. */
export function useTimesPublication(stationId: string, timeType: TimeType, check?: () => Promise<void>) {
  const navigation = useNavigation()
  const whenInFront = useWhenInFront()
  const toast = useToast()
  const underLoading = useUnderLoading()
  const [, send] = useRequest(useApi().processControl[timeType])
  return useSend(async (times: readonly PeriodTime[]) => {
    const periodTimeList = times.map(({ id, [timeType]: periodDate }) => ({ periodDate, periodId: id }))
    await underLoading(Promise.resolve(check?.()).then(() => send({ thing_id: stationId, periodTimeList })))
    toast('发布成功', LONG, 'success')
    whenInFront(navigation.goBack)
  })
}
