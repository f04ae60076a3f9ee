import { useLayoutEffect } from 'react'
import { Pages } from '@/components/basic/Pages'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useApi } from '@/services/useApi'
import { checkPermission } from '@/store/checkPermission'
import { Dimension } from '@/theme'
import { events } from '@/utils/events'
import { PowerMonitorInfoSlide } from './PowerMonitorInfoSlide'
import { slidesOf } from './slides'
import { useEventRequest } from './useEventRequest'

/** The totals of generation, storage and consumption, one slide each. Announces when it has first heard of them. */
export function PowerMonitorInfoBanner() {
  const [request, start] = useEventRequest(useApi().home.powerMonitorInfo, 'fetchPowerMonitorInfo')
  const mayShowIncome = checkPermission('TabHome_Banner_Income') === true
  const hasHeard = request.data !== undefined || request.error !== undefined
  // Before it is drawn: the home's loading picture gives way at the same moment.
  useLayoutEffect(() => {
    if (hasHeard) events.emit('fetchPowerMonitorInfoSucceed')
  }, [hasHeard])

  if (!hasHeard) return null
  return (
    <LoadFrame request={request} onRetry={start}>
      <Pages width={Dimension.deviceW} marks="lightBars">
        {slidesOf(request.data?.data, mayShowIncome).map((slide) => (
          <PowerMonitorInfoSlide key={slide.totalLabel} data={slide} />
        ))}
      </Pages>
    </LoadFrame>
  )
}
