import { type EmblemName, emblem } from './kit/emblem'
import { disc, glyph } from './kit/glyph'
import { ink, ramp } from './kit/palette'

const device = (name: EmblemName) => emblem(name, 24)

export default {
  'icon-inverter': device('inverter'),
  'icon-camera': device('camera'),
  'icon-eleStoringEquipment': device('cabinet'),
  'icon-environmentalTesters': device('weatherStation'),
  'icon-storeBMS': device('batteryCluster'),
  'icon-storePCS': device('converter'),
  'icon-terminalCollector': device('collector'),

  offline: glyph('unplug', { size: 16, color: ink.soft, stroke: 1.2 }),

  // What became of a command
  'command-success': disc('check', { size: 20, colors: ramp.teal, share: 0.66 }),
  'command-fail': disc('x', { size: 20, colors: ramp.red, share: 0.66 }),
}
