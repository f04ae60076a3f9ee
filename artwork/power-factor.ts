import { glyph } from './kit/glyph'
import { ink, ramp } from './kit/palette'
import type { Picture } from './kit/picture'
import { landscape, type Tone, tone } from './kit/scene'
import { words } from './kit/words'

/** Behind the power factor of a gate. */
const ground = (colors: Tone) =>
  landscape({ width: 343, height: 128, tone: colors, horizon: 118, sight: 'grid', panels: false })

/** From what a power factor was to what it is. */
const arrow = (width: number): Picture => ({
  width,
  height: 6,
  body: `<path d="M.5 3H${width - 1}m-2.400-2.400L${width - 1} 3l-2.400 2.400" fill="none" stroke="${ink.faint}" stroke-linecap="round" stroke-linejoin="round"/>`,
})

const sign = (x: number, y: number, text: string, size = 18) =>
  `<text x="${x}" y="${y}" font-family="Barlow Semi Condensed SemiBold, Barlow Semi Condensed" font-size="${size}" fill="${ink.text}">${text}</text>`

/** cosφ = P / √(P² + Q²) */
const formula: Picture = {
  width: 170,
  height: 50,
  body: `${sign(14, 31, 'cos')}${sign(64, 31, '=')}${sign(117, 17, 'P')}${sign(97, 45, 'P')}${sign(107, 38, '2', 10)}${sign(117, 45, '+')}${sign(130, 45, 'Q')}${sign(142, 38, '2', 10)}
<g fill="none" stroke="${ink.text}" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round"><ellipse cx="48" cy="26.500" rx="5.500" ry="5"/><path d="M50 15.500 46 37.500M82 23.500h72M83 38l3-1.500 4 9 4-16.500h57"/></g>`,
}

/** In the corner of a station whose inverters keep the power factor up. */
const badge: Picture = {
  width: 104,
  height: 20,
  body: `<defs><linearGradient id="badge"><stop stop-color="${ramp.blue[0]}"/><stop offset="1" stop-color="${ramp.blue[1]}"/></linearGradient></defs><path d="M0 0h104v20H14C6 20 8 0 0 0z" fill="url(#badge)"/>${words(57, 14, '智能算法已启用', { size: 11, color: ink.white, align: 'middle' })}`,
}

const chip = glyph('cpu', { size: 60, color: ink.blue, stroke: 2 })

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
  formula,
  'algorithm-badge': badge,
  'algorithm-watermark': { ...chip, body: `<g opacity=".08" transform="translate(9 9)">${chip.body}</g>` },
}
