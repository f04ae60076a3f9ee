import { medal } from './kit/medal'
import { ink } from './kit/palette'
import { type Picture, scaled, stack } from './kit/picture'
import { tone } from './kit/scene'

const WIDTH = 375

/** A step of the podium, whose foot lies below the white sheet that covers the lower part of the banner. */
const step = (x: number, top: number) =>
  `<g transform="translate(${x} ${top})"><path d="M6-9h38l6 9H0z" fill-opacity=".42"/><rect width="50" height="140" fill-opacity=".2"/></g>`

const { top, bottom, light } = tone.blue
const stage: Picture = {
  width: WIDTH,
  height: 259,
  body: `<defs><linearGradient id="air" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs>
    <rect width="${WIDTH}" height="259" fill="url(#air)"/>
    <g fill="${light}" transform="translate(284 104)"><circle r="34" fill-opacity=".2"/><circle r="62" fill-opacity=".12"/><circle r="98" fill-opacity=".08"/><circle r="142" fill-opacity=".05"/></g>
    <g fill="#fff">${step(207, 156)}${step(259, 134)}${step(311, 164)}</g>`,
}

/** Lines that grow shorter or longer, beside the arrow that follows them down. */
const order = (lengths: readonly number[]): Picture => {
  const lines = lengths.map((length, index) => `M7.5 ${2 + index * 4.5}h${length}`)
  return {
    width: 16,
    height: 13,
    body: `<path d="M3 1.5v10M.8 9.200 3 11.500l2.200-2.300${lines.join('')}" fill="none" stroke="${ink.soft}" stroke-width="1.4" stroke-linecap="round" stroke-linejoin="round"/>`,
  }
}

export default {
  banner: stack(
    stage,
    { picture: scaled(medal(2), 32), x: 216, y: 111 },
    { picture: scaled(medal(1), 38), x: 265, y: 82 },
    { picture: scaled(medal(3), 32), x: 320, y: 119 },
  ),
  'highest-first': order([7.5, 5, 2.5]),
  'lowest-first': order([2.5, 5, 7.5]),
}
