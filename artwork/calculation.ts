import { emblem } from './kit/emblem'
import { glyph, tinted } from './kit/glyph'
import { ink } from './kit/palette'
import { type Picture, stack } from './kit/picture'
import { landscape, tone } from './kit/scene'

/** Behind the title of a card: pale, with its sign at the right. */
function titleGround(sign: string, color: string): Picture {
  const [width, height] = [343, 48]
  const ground: Picture = {
    width,
    height,
    body: `<defs><linearGradient id="ground"><stop stop-color="${color}" stop-opacity=".2"/><stop offset="1" stop-color="${color}" stop-opacity=".04"/></linearGradient></defs><rect width="${width}" height="${height}" fill="url(#ground)"/>`,
  }
  const faint = glyph(sign, { size: 56, color: `${color}38`, fill: `${color}14` })
  return stack(ground, { picture: faint, x: 274, y: 2 })
}

export default {
  project: tinted('panel', { size: 20 }),

  // What came out
  ground: landscape({ height: 340, tone: tone.paleBlue, horizon: 480, fade: 90, sight: 'field', panels: false }),
  calculator: emblem('panelCalculator', 64),
  'income-title': titleGround('coins', ink.blue),
  'environment-title': titleGround('leaf', ink.teal),
  energy: emblem('energy', 36),
  money: emblem('money', 36),
}
