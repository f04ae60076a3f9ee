import dayjs from 'dayjs'
import { useEffect, useMemo, useState } from 'react'
import { useLoad } from '@/hooks/useLoad'
import type { DeviceDetailInfo } from '@/services/endpoints/devices.records'
import { useApi } from '@/services/useApi'
import type { RequestState } from '@/services/useRequest'
import { s2n } from '@/utils/number'

const DATE = 'YYYY-MM-DD'

/**
 * The power of an inverter on the day on which it came into its present status, or on one that the user chooses. Where
 * nothing is known of that day, it is the present one.
 */
export function usePowerCurve(code: string, detail: RequestState<DeviceDetailInfo>, tell: (reason: string) => void) {
  const [chosen, choose] = useState<string>()
  const { data, error } = detail
  // Not with each drawing: the duration was right when it came.
  const opening = useMemo(() => {
    if (!data && error === undefined) return undefined
    const minutes = s2n(data?.data?.faultDuration) ?? 0
    return dayjs().subtract(minutes, 'minute').format(DATE)
  }, [data, error])
  const day = chosen ?? opening

  const [request, load] = useLoad(useApi().deviceDetail.getPowerCurve, day ? { code, date: day } : null, (reason) => {
    // A day that the user chose offers to try again.
    if (!chosen) tell(reason)
  })
  const isUnknown = request.error !== undefined && !request.data
  useEffect(() => {
    if (isUnknown) choose((known) => known ?? dayjs().format(DATE))
  }, [isUnknown])

  return {
    day,
    request,
    onRetry: load,
    onChange: choose,
    /** Returns to the day on which it opened, but not without a connection. */
    async reload() {
      if (await load()) choose(undefined)
    },
  }
}
