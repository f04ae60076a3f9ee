import { type EmblemName, emblem } from './kit/emblem'
import { disc, glyph } from './kit/glyph'
import { ink, ramp } from './kit/palette'
import { type Picture, stack } from './kit/picture'

const SIZE = 120

/** An emblem in rings of light. */
function inLight(name: EmblemName, color: string, ...radii: number[]): Picture {
  const rings = radii.map((radius) => `<circle r="${radius}" fill-opacity=".1"/>`)
  const light: Picture = {
    width: SIZE,
    height: SIZE,
    body: `<g fill="${color}" transform="translate(${SIZE / 2} ${SIZE / 2})">${rings.join('')}</g>`,
  }
  return stack(light, { picture: emblem(name, 72, [['#FFE3A3', '#FAAB0C'], ramp.sky]) })
}

const notice = (name: string, color: string) => glyph(name, { size: 14, color, fill: `${color}2e` })

export default {
  payback: inLight('returns', ink.white, 60, 46),
  yield: inLight('analysis', ink.white, 60, 46),
  calculation: inLight('batteryCalculator', ink.blue, 46),

  'sort-down': glyph('chevron-down', { size: 12, color: ink.faint }),
  'sort-up': glyph('chevron-up', { size: 12, color: ink.blue }),

  // Why the return of a station can't be told
  construction: notice('traffic-cone', '#FFA300'),
  'no-costs': notice('circle-alert', '#7A7C83'),
  unclear: notice('triangle-alert', '#FF4848'),

  /** Drawn below a few words, as if by hand. */
  underline: {
    width: 72,
    height: 8,
    body: `<path d="M2 6C20 2.5 48 1.5 70 3.500 56 3.500 40 4.500 26 6.500z" fill="#9CCBFF" stroke="#9CCBFF" stroke-width="2" stroke-linejoin="round"/>`,
  },

  // What was calculated
  days: disc('calendar-check', { size: 36, colors: ramp.blue }),
  'year-yield': disc('percent', { size: 36, colors: ramp.orange }),
  'payback-time': disc('hourglass', { size: 36, colors: ramp.blue }),
}
