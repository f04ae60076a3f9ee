import { ink } from './kit/palette'
import type { Picture } from './kit/picture'

const SIZE = 20

const mark = (fill: string, edge: string, sign: string): Picture => ({
  width: SIZE,
  height: SIZE,
  body: `<circle cx="10" cy="10" r="9.25" fill="${fill}" stroke="${edge}" stroke-width="1.5"/>${sign}`,
})

const digit = (number: number, color: string) =>
  `<text x="10" y="14.4" font-family="Barlow Semi Condensed SemiBold, Barlow Semi Condensed" font-size="12.5" fill="${color}" text-anchor="middle">${number}</text>`

const tick = (color: string) =>
  `<path d="m5.8 10.3 2.9 2.9 5.5-6" fill="none" stroke="${color}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>`

/** The same for every place in the row. */
const numbered = (name: string, draw: (number: number) => Picture) =>
  Object.fromEntries([1, 2, 3, 4].map((number) => [`${name}-${number}`, draw(number)]))

export default {
  ...numbered('step', (number) => mark(ink.blue, ink.blue, digit(number, ink.white))),
  ...numbered('step-wait', (number) => mark(ink.white, ink.hint, digit(number, ink.faint))),
  'step-over': mark(ink.blue, ink.blue, tick(ink.white)),
  'step-over-read': mark('#E6F1FE', '#9CC8F8', tick(ink.blue)),
}
