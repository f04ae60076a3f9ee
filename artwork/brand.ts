import { orvaneMark, tavioMark } from './kit/marks'
import { ink, type Ramp, ramp } from './kit/palette'
import { type Picture, scaled, stack } from './kit/picture'
import { landscape, tone } from './kit/scene'

const plate = (size: number, [from, to]: Ramp): Picture => ({
  width: size,
  height: size,
  body: `<defs><linearGradient id="plate" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="${size}" height="${size}" rx="${size * 0.24}" fill="url(#plate)"/>`,
})
/** A mark in the footer's box of 24 × 22. */
const small = (mark: Picture, width: number) =>
  stack({ width: 24, height: 22, body: '' }, { picture: scaled(mark, width) })

const grey: Ramp = ['#D5DAE2', '#AEB6C3']
const tavio = tavioMark(ink.white, ramp.amber[0])
const tavioInGrey = tavioMark(ink.white, '#EDF0F4')
const orvane = orvaneMark(ink.white, '#D5F7EF', '#9BE8D8')
const orvaneInGrey = orvaneMark(ink.white, '#F1F3F6', '#E3E7EC')

export default {
  'tavio-logo': stack(plate(60, ramp.blue), { picture: scaled(tavio, 41), y: 15 }),
  'icon-logo': small(tavioMark('#B4BCC8', '#D3D8E0'), 23),
  'monitor-logo': stack(plate(40, ramp.blue), { picture: scaled(tavio, 27), y: 10 }),
  'monitor-logo-grey': stack(plate(40, grey), { picture: scaled(tavioInGrey, 27), y: 10 }),
  'qxr-logo': stack(plate(60, ramp.teal), { picture: scaled(orvane, 40) }),
  'qxr-footer': small(orvaneMark('#AAB4C1', '#BFC7D1', '#D3D8E0'), 21),
  'qxr-stone': stack(plate(40, ramp.teal), { picture: scaled(orvane, 27) }),
  'qxr-stone-grey': stack(plate(40, grey), { picture: scaled(orvaneInGrey, 27) }),

  // Grounds for white text
  'login-bg': landscape({ height: 207, tone: tone.blue, horizon: 150 }),
  'qxr-login-bg': landscape({ height: 207, tone: tone.teal, horizon: 150 }),
  newheaderbg: landscape({ height: 296, tone: tone.azure, horizon: 170, fade: 90, sight: 'grid' }),
  'qxr-bg': landscape({ height: 296, tone: tone.teal, horizon: 170, fade: 90, sight: 'grid' }),
  'station-detail-header-bg': landscape({ height: 280, tone: tone.blue, horizon: 176, fade: 90, sight: 'field' }),
  'qxr-station-detail-header-bg': landscape({ height: 280, tone: tone.teal, horizon: 176, fade: 90, sight: 'field' }),
  personHeaderBackgroundImg: landscape({ height: 240, tone: tone.blue, horizon: 160, fade: 70, sight: 'park' }),
  'qxr-personHeaderBackgroundImg': landscape({ height: 240, tone: tone.teal, horizon: 160, fade: 70, sight: 'park' }),
  // Grounds for dark text, which reaches down into the scene
  lightBg: landscape({ height: 203, tone: tone.paleBlue, horizon: 132, fade: 80, panels: false }),
  'qxr-light-bg': landscape({ height: 203, tone: tone.paleTeal, horizon: 132, fade: 80, panels: false }),
}
