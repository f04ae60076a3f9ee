import { glyph } from './kit/glyph'
import { ink } from './kit/palette'

const measure = (name: string) => glyph(name, { size: 16, color: ink.soft, stroke: 1.2 })

/** What a device measures. */
export default {
  'active-power': measure('zap'),
  'inter-temperature': measure('thermometer'),
  'ac-voltage': measure('volts'),
  'ac-a': measure('amperes'),
  'ac-frequency': measure('hertz'),
  irradiance: measure('sun'),
  'irradiance-tilted': measure('panel'),
  wind: measure('wind'),
  'temp-sensor': measure('droplets'),
}
