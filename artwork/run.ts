import { emblem } from './kit/emblem'
import { disc, tinted } from './kit/glyph'
import { ink, ramp } from './kit/palette'
import { stack } from './kit/picture'

/** A battery with the direction in which its electricity flows. */
const flow = (arrow: string, colors: (typeof ramp)[keyof typeof ramp]) =>
  stack(emblem('battery', 26), { picture: disc(arrow, { size: 13, colors, share: 0.7 }), x: 13, y: 13 })

/** What the run tab of a station tells of its systems. */
export default {
  topology: tinted('workflow', { size: 24, color: ink.blue }),
  cleaning: tinted('brush-cleaning', { size: 24, color: '#23B8A9' }),
  charge: flow('arrow-down', ramp.blue),
  discharge: flow('arrow-up', ramp.orange),
}
