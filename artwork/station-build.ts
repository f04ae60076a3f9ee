import { disc, glyph } from './kit/glyph'
import { ink, ramp } from './kit/palette'

export default {
  less: glyph('minus', { size: 16, color: ink.soft, stroke: 2 }),
  more: glyph('plus', { size: 16, color: ink.soft, stroke: 2 }),
  remove: disc('minus', { size: 18, colors: ramp.red }),
  'finding-normal': glyph('circle-check', { size: 16, color: ink.teal, stroke: 2 }),
  'finding-abnormal': glyph('triangle-alert', { size: 16, color: ink.amber, stroke: 2 }),
  'finding-error': glyph('circle-x', { size: 16, color: ink.red, stroke: 2 }),
  finished: disc('check', { size: 56, colors: ramp.teal }),
}
