import { tile } from './kit/glyph'
import { ramp } from './kit/palette'

export default {
  pv: tile('solar-panel', { size: 24, colors: ramp.blue }),
  ess: tile('battery-charging', { size: 24, colors: ramp.teal }),
  charge: tile('ev-charger', { size: 24, colors: ramp.amber }),
}
