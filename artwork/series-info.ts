import { disc, glyph } from './kit/glyph'
import { ink, ramp } from './kit/palette'

export default {
  'icon-config': glyph('wand-sparkles', { size: 30, color: ink.white }),
  'icon-done': {
    width: 30,
    height: 18,
    body: `<path d="M3 8.5l8 7L27 2.5" fill="none" stroke="${ink.white}" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>`,
  },
  'icon-warning': disc('triangle-alert', { size: 40, colors: ramp.amber }),
}
