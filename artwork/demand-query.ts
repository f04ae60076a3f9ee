import { emblem } from './kit/emblem'
import { glyph } from './kit/glyph'
import { ink } from './kit/palette'

export default {
  rate: glyph('trending-down', { size: 16, color: ink.faint }),
  station: emblem('station', 44),
}
