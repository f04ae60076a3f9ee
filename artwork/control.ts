import { disc } from './kit/glyph'
import { ramp } from './kit/palette'

export default {
  power: disc('power', { size: 46, colors: ramp.blue, share: 0.46 }),
}
