import { glyph } from './kit/glyph'
import { ink } from './kit/palette'

/** Before a fact of an alarm. */
const sign = (name: string) => glyph(name, { size: 16, color: ink.faint })

export default {
  type: sign('layers'),
  device: sign('cpu'),
  warning: sign('siren'),
  duration: sign('hourglass'),
  system: sign('network'),
  station: sign('map-pin'),
  influence: sign('circle-alert'),
  time: sign('clock'),
  recovery: sign('circle-check'),
  picture: sign('image'),
  calendar: sign('calendar-days'),
}
