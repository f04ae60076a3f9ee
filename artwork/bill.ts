import { disc, tinted } from './kit/glyph'
import { ramp } from './kit/palette'

export default {
  'price-critical': disc('chevrons-up', { size: 18, colors: ramp.red }),
  'price-peak': disc('chevron-up', { size: 18, colors: ramp.orange }),
  'price-flat': disc('equal', { size: 18, colors: ramp.blue }),
  'price-valley': disc('chevron-down', { size: 18, colors: ramp.teal }),
  'price-deep': disc('chevrons-down', { size: 18, colors: ramp.violet }),
  'month-bill-title': tinted('receipt-japanese-yen', { size: 28 }),
  'month-bill-banner': tinted('calendar-days', { size: 100 }),
}
