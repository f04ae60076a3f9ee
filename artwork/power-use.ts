import { disc, tinted } from './kit/glyph'
import { ink, ramp } from './kit/palette'

/** What a park uses, where it comes from, and the two ways to pay for being connected. */
export default {
  total: tinted('factory', { size: 20, color: ink.teal }),
  grid: tinted('utility-pole', { size: 20, color: ink.rose }),
  sun: tinted('panel', { size: 20, color: ink.violet }),
  demand: tinted('activity', { size: 16, color: ink.rose }),
  transformer: tinted('plug-zap', { size: 16, color: ink.violet }),
  best: disc('thumbs-up', { size: 32, colors: ramp.amber, share: 0.58 }),
}
