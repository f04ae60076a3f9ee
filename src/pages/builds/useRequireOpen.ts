import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'

export const OVER = '建站已完成！'

/** For whatever changes a build: it fails when the build is finished by now, which a colleague may have done. */
export function useRequireOpen(stationId: string | number) {
  // Not cut off by other loads: whoever waits for it has something to send.
  const [, askLatest] = useRequest(useApi().stationBuildNew.latestStatus)
  return async () => {
    const { data } = await askLatest({ stationId })
    if (data?.latestStatus === 0) throw OVER
  }
}
