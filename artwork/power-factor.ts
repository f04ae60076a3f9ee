import { glyph } from './kit/glyph'
import { ink } from './kit/palette'
import type { Picture } from './kit/picture'
import { landscape, type Tone, tone } from './kit/scene'

/** Behind the power factor of a gate. */
const ground = (colors: Tone) =>
  landscape({ width: 343, height: 128, tone: colors, horizon: 118, sight: 'grid', panels: false })

/** From what a power factor was to what it is. */
const arrow = (width: number): Picture => ({
  width,
  height: 6,
  body: `<path d="M.5 3H${width - 1}m-2.400-2.400L${width - 1} 3l-2.400 2.400" fill="none" stroke="${ink.faint}" stroke-linecap="round" stroke-linejoin="round"/>`,
})

export default {
  'power-factor-green': ground(tone.paleTeal),
  'power-factor-yellow': ground({ top: '#FFE3B8', bottom: '#FFF8EC', light: '#fff', things: '#F2A03A' }),
  'power-factor-gray': ground({ top: '#DFE4EA', bottom: '#F4F6F8', light: '#fff', things: '#8C97A6' }),
  switch: {
    width: 8,
    height: 7,
    body: `<path d="M.7 2.300h6.500L5.500.6M7.300 4.700H.8l1.700 1.700" fill="none" stroke="${ink.blue}" stroke-linecap="round" stroke-linejoin="round"/>`,
  },
  calendar: glyph('calendar-days', { size: 14, color: ink.soft, stroke: 2 }),
  arrow: arrow(12),
  'long-arrow': arrow(20),
}
