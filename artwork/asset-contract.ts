import { disc } from './kit/glyph'
import { ramp } from './kit/palette'
import { type Picture, stack } from './kit/picture'
import { landscape, tone } from './kit/scene'

const SIZE = 148

const rings: Picture = {
  width: SIZE,
  height: SIZE,
  body: `<g fill="#3F9BFA"><circle cx="74" cy="74" r="74" fill-opacity=".12"/><circle cx="74" cy="74" r="60" fill-opacity=".2"/></g><circle cx="74" cy="74" r="50" fill="#fff"/>`,
}

export default {
  background: landscape({ height: 188, tone: tone.blue, horizon: 118, fade: 70, sight: 'field', panels: false }),
  seal: stack(rings, { picture: disc('check', { size: 88, colors: ramp.blue, share: 0.6 }) }),
}
