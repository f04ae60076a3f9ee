import { emblem } from './kit/emblem'
import { glyph } from './kit/glyph'
import { ink } from './kit/palette'
import { scaled, stack } from './kit/picture'
import { landscape, tone } from './kit/scene'

export default {
  // Cards cover it from its middle on.
  headerbg: landscape({ height: 296, tone: tone.blue, horizon: 126, fade: 110, sight: 'wind', panels: false }),
  /** Stands out at the upper right corner of a card. */
  'assets-logo': stack(
    {
      width: 92,
      height: 84,
      body: `<circle cx="56" cy="32" r="46" fill="${ink.blue}" fill-opacity=".05"/><circle cx="56" cy="32" r="32" fill="${ink.blue}" fill-opacity=".06"/>`,
    },
    { picture: scaled(emblem('station'), 48), x: 32, y: 10 },
  ),
  'warning-circle': glyph('circle-alert', { size: 18, color: '#F2192F' }),
}
