import { glyph } from './kit/glyph'
import { ink } from './kit/palette'
import { landscape, tone } from './kit/scene'

const onBanner = (name: string) => glyph(name, { size: 16, color: ink.white, fill: '#ffffff33' })

export default {
  banner: landscape({ height: 150, tone: tone.violet, horizon: 122, sight: 'field', panels: false }),
  profit: onBanner('coins'),
  generation: onBanner('zap'),
  unknown: glyph('circle-question-mark', { size: 14, color: ink.white }),
}
