import { disc, tinted } from './kit/glyph'
import { ink, ramp } from './kit/palette'

export default {
  credit: disc('landmark', { size: 32, colors: ramp.blue }),
  building: disc('hard-hat', { size: 32, colors: ramp.amber }),
  grid: disc('utility-pole', { size: 32, colors: ramp.teal }),
  stop: disc('circle-stop', { size: 32, colors: ramp.grey }),
  co2: tinted('leaf', { size: 14, color: ink.teal }),
  inverter: tinted('inspection-panel', { size: 24 }),
}
