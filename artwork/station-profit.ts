import { emblem } from './kit/emblem'
import { disc, glyph } from './kit/glyph'
import { ink, ramp } from './kit/palette'
import { type Picture, stack } from './kit/picture'

const SIZE = 28

/** A battery and which way its electricity goes. */
const battery = (arrow: string, colors: (typeof ramp)[keyof typeof ramp]): Picture =>
  stack(emblem('battery', SIZE), { picture: disc(arrow, { size: 13, colors, share: 0.7 }), x: 15, y: 15 })

export default {
  'total-profit': emblem('wallet', 34),
  bill: emblem('receipt', 24),

  // Beside a figure of the slider
  profit: emblem('money', SIZE),
  pv: emblem('pv', SIZE),
  storage: emblem('battery', SIZE),
  generation: emblem('energy', SIZE),
  'self-use-rate': disc('percent', { size: 24, colors: ramp.teal }),
  charge: battery('arrow-down', ramp.green),
  discharge: battery('arrow-up', ramp.orange),

  // Seven days
  'full-screen': glyph('maximize', { size: 12, color: ink.soft }),
  'week-before': disc('chevron-left', { size: 25, colors: ramp.blue, share: 0.7 }),
  'week-after': disc('chevron-right', { size: 25, colors: ramp.blue, share: 0.7 }),

  // Beside a headline
  'energy-price': disc('coins', { size: 24, colors: ramp.violet }),
  cycle: disc('repeat', { size: 24, colors: ramp.sky }),
}
