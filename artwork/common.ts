import { glyph } from './kit/glyph'
import { ink } from './kit/palette'
import type { Picture } from './kit/picture'

/** Follows the turning ring of `LoadingIcon` in the same place, so it has that ring's measure. */
const finished: Picture = {
  width: 38,
  height: 38,
  body: `<g fill="none" stroke="${ink.blue}" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"><circle cx="19" cy="19" r="13"/><path d="M13.500 19.300l3.800 3.800 7.200-7.800"/></g>`,
}

export default {
  back: glyph('chevron-left', { size: 24 }),
  arrow_right: glyph('chevron-right', { size: 16, color: ink.faint }),
  'warning-circle-icon': glyph('circle-alert', { size: 16, color: ink.white }),
  loading3: finished,
}
