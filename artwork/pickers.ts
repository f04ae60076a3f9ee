import { disc, glyph } from './kit/glyph'
import { ink, ramp } from './kit/palette'

const tick = (width: number, height: number, path: string) => ({
  width,
  height,
  body: `<path d="${path}" fill="none" stroke="${ink.blue}" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round"/>`,
})

export default {
  search: glyph('search', { size: 14, color: ink.faint, stroke: 2 }),
  clear: disc('x', { size: 14, colors: ramp.grey }),
  edit: glyph('square-pen', { size: 12, color: ink.blue, stroke: 2 }),
  'select-option-active': tick(14, 10, 'm1.5 5.2 3.7 3.5L12.5 1.3'),
  'option-ticked': tick(18, 18, 'm3.5 9.3 3.8 3.7L14.5 5.3'),
  chosen: disc('check', { size: 16, colors: ramp.blue }),
  'icon-drowdown': {
    width: 7,
    height: 6,
    body: `<path d="M.8 1h5.4L3.5 5z" fill="${ink.soft}" stroke="${ink.soft}" stroke-width=".8" stroke-linejoin="round"/>`,
  },
  'radio-checked': {
    width: 16,
    height: 16,
    body: `<circle cx="8" cy="8" r="8" fill="${ink.blue}"/><circle cx="8" cy="8" r="3" fill="#fff"/>`,
  },
}
