import { disc, glyph } from './kit/glyph'
import { ink, ramp } from './kit/palette'
import type { Picture } from './kit/picture'

/** Follows the turning ring of `LoadingIcon` in the same place, so it has that ring's measure. */
const finished: Picture = {
  width: 38,
  height: 38,
  body: `<g fill="none" stroke="${ink.blue}" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"><circle cx="19" cy="19" r="13"/><path d="M13.5 19.3l3.8 3.8 7.2-7.8"/></g>`,
}

export default {
  back: glyph('chevron-left', { size: 24 }),
  arrow_right: glyph('chevron-right', { size: 16, color: ink.faint }),
  'warning-circle-icon': glyph('circle-alert', { size: 16, color: ink.white }),
  loading3: finished,
  copy: glyph('copy', { size: 12, color: ink.blue }),
  question: glyph('circle-question-mark', { size: 14, color: ink.faint }),
  'triangle-white': {
    width: 8,
    height: 5,
    body: `<path d="M1 .8h6L4 4.3z" fill="#fff" stroke="#fff" stroke-linejoin="round"/>`,
  },
  checked: disc('check', { size: 18, colors: ramp.blue, share: 0.66 }),
  unchecked: {
    width: 18,
    height: 18,
    body: `<circle cx="9" cy="9" r="8.25" fill="#fff" stroke="${ink.hint}" stroke-width="1.5"/>`,
  },
  'alarm-icon': glyph('siren', { size: 14, color: '#FF4848', fill: '#FF48482e', stroke: 1.2 }),
  'progress-arrow': {
    width: 6,
    height: 5,
    body: `<path d="M3 .7 5.3 4.3H.7z" fill="${ink.rose}" stroke="${ink.rose}" stroke-width=".8" stroke-linejoin="round"/>`,
  },
}
