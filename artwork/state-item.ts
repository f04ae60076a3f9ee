import { glyph } from './kit/glyph'
import { ink } from './kit/palette'

/** Before a line that tells something of a device. */
const sign = (name: string) => glyph(name, { size: 14, color: ink.faint })

export default {
  time: sign('clock'),
  run: sign('activity'),
  health: sign('heart-pulse'),
  contract: sign('radio-tower'),
  address: sign('map-pin'),
  property: sign('tag'),
  station: sign('factory'),
  system: sign('panel'),
  warning: sign('circle-alert'),
}
