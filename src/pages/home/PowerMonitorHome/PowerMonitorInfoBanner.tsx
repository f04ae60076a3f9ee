import { Pages } from '@/components/basic/Pages'
import type { PowerMonitorInfo } from '@/services/endpoints/home.records'
import { checkPermission } from '@/store/checkPermission'
import { Dimension } from '@/theme'
import { PowerMonitorInfoSlide } from './PowerMonitorInfoSlide'
import { slidesOf } from './slides'

/** The totals of generation, storage and consumption, one slide each. */
export function PowerMonitorInfoBanner({ data }: { data?: PowerMonitorInfo }) {
  const mayShowIncome = checkPermission('TabHome_Banner_Income') === true
  return (
    <Pages width={Dimension.deviceW} marks="lightBars">
      {slidesOf(data, mayShowIncome).map((slide) => (
        <PowerMonitorInfoSlide key={slide.totalLabel} data={slide} />
      ))}
    </Pages>
  )
}
