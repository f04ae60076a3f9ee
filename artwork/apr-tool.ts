import { type EmblemName, emblem } from './kit/emblem'
import { glyph } from './kit/glyph'
import { ink, ramp } from './kit/palette'
import { type Picture, stack } from './kit/picture'

const SIZE = 120

/** An emblem in rings of light, on a blue ground. */
function head(name: EmblemName, colors: Parameters<typeof emblem>[2]): Picture {
  const rings: Picture = {
    width: SIZE,
    height: SIZE,
    body: `<g fill="#fff" transform="translate(60 60)"><circle r="60" fill-opacity=".08"/><circle r="46" fill-opacity=".14"/></g>`,
  }
  return stack(rings, { picture: emblem(name, 72, colors) })
}

const notice = (name: string, color: string) => glyph(name, { size: 14, color, fill: `${color}2e` })

export default {
  payback: head('returns', [['#FFE3A3', '#FAAB0C'], ramp.sky]),

  'sort-down': glyph('chevron-down', { size: 12, color: ink.faint }),
  'sort-up': glyph('chevron-up', { size: 12, color: ink.blue }),

  // Why the return of a station can't be told
  construction: notice('traffic-cone', '#FFA300'),
  'no-costs': notice('circle-alert', '#7A7C83'),
  unclear: notice('triangle-alert', '#FF4848'),
}
