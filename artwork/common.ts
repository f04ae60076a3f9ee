import { glyph } from './kit/glyph'
import { ink } from './kit/palette'

export default {
  back: glyph('chevron-left', { size: 24 }),
  arrow_right: glyph('chevron-right', { size: 16, color: ink.faint }),
  'warning-circle-icon': glyph('circle-alert', { size: 16, color: ink.white }),
  loading3: glyph('loader-circle', { size: 24, color: ink.white, stroke: 2 }),
}
