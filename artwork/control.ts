import { disc } from './kit/glyph'
import { ink, ramp } from './kit/palette'
import { type Picture, stack } from './kit/picture'

/** Sets the button off from whatever it stands on. */
const halo: Picture = {
  width: 46,
  height: 46,
  body: `<circle cx="23" cy="23" r="22" fill="${ink.blue}" fill-opacity=".1"/>`,
}

export default {
  power: stack(halo, { picture: disc('power', { size: 34, colors: ramp.blue }) }),
}
