import { disc } from './kit/glyph'
import { ramp } from './kit/palette'

/** How a station has run, on a ground of the same colour. */
export default {
  excellent: disc('trophy', { size: 40, colors: ramp.sky }),
  good: disc('check', { size: 40, colors: ramp.teal }),
  inefficient: disc('trending-down', { size: 40, colors: ramp.orange }),
  unknown: disc('circle-help', { size: 40, colors: ramp.grey }),
}
