import { disc, glyph } from './kit/glyph'
import { ink, ramp } from './kit/palette'

const state = (name: string, colors: (typeof ramp)[keyof typeof ramp]) => disc(name, { size: 24, colors, share: 0.62 })

/** Where a station meets the grid, by its power factor. */
export default {
  normal: state('badge-check', ramp.teal),
  warning: state('badge-alert', ramp.orange),
  unknown: state('badge-question-mark', ramp.grey),
  explain: glyph('circle-question-mark', { size: 14, color: ink.soft }),
  'explain-risk': glyph('circle-question-mark', { size: 14, color: '#FF8D00' }),
}
