import { emblem } from './kit/emblem'
import { disc, glyph } from './kit/glyph'
import { ink, ramp } from './kit/palette'

export default {
  // Stages of a financed project
  credit: disc('landmark', { size: 32, colors: ramp.blue }),
  building: disc('hard-hat', { size: 32, colors: ramp.amber }),
  grid: disc('utility-pole', { size: 32, colors: ramp.teal }),
  stop: disc('ban', { size: 32, colors: ramp.grey }),
  co2: glyph('leaf', { size: 14, color: ink.teal, fill: `${ink.teal}2e` }),
  inverter: emblem('inverter', 32),
  'check-success': disc('check', { size: 18, colors: ramp.green, share: 0.66 }),
  // Who hands in a project
  manager: disc('user-round', { size: 44, colors: ramp.blue }),
}
