import { tile } from './kit/glyph'
import { ramp } from './kit/palette'

const device = (name: string) => tile(name, { size: 40, colors: ramp.blue })

export default {
  'icon-inverter': device('inspection-panel'),
  'icon-cameras': device('cctv'),
  'icon-environmentalTesters': device('thermometer-sun'),
  'icon-dataCollector': device('router'),
  'icon-electricMeters': device('gauge'),
}
