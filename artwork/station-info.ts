import { disc } from './kit/glyph'
import { ramp } from './kit/palette'

const status = (name: string, colors: (typeof ramp)[keyof typeof ramp]) => disc(name, { size: 24, colors })

export default {
  normal: status('check', ramp.teal),
  risk: status('shield-exclamation-point', ramp.red),
  failure: status('zap-off', ramp.red),
  inefficient: status('trending-down', ramp.orange),
  comm: status('wifi-off', ramp.grey),
}
