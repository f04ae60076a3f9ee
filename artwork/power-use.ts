import { disc, tinted } from './kit/glyph'
import { ink, ramp } from './kit/palette'
import { priceLevel } from './kit/priceLevel'

const label = { width: 26, height: 14 }

/** What a park uses, where it comes from, and the two ways to pay for being connected. */
export default {
  total: tinted('factory', { size: 20, color: ink.teal }),
  grid: tinted('utility-pole', { size: 20, color: ink.rose }),
  sun: tinted('panel', { size: 20, color: ink.violet }),
  demand: tinted('activity', { size: 16, color: ink.rose }),
  transformer: tinted('plug-zap', { size: 16, color: ink.violet }),
  // In the colours of the strip below the powers of a day.
  'price-critical': priceLevel(5, '#24B351', label),
  'price-peak': priceLevel(4, '#FF2A2A', label),
  'price-flat': priceLevel(3, '#FF9B2A', label),
  'price-valley': priceLevel(2, '#3B65EE', label),
  'price-deep': priceLevel(1, '#81E1E5', label),
  best: disc('thumbs-up', { size: 32, colors: ramp.amber, share: 0.58 }),
}
