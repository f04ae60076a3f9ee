import { orvaneMark, tavioMark } from './kit/marks'
import { ink, type Ramp, ramp } from './kit/palette'
import { type Picture, scaled, stack } from './kit/picture'
import { landscape, tone } from './kit/scene'
import { words } from './kit/words'

const plate = (size: number, [from, to]: Ramp): Picture => ({
  width: size,
  height: size,
  body: `<defs><linearGradient id="plate" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="${size}" height="${size}" rx="${size * 0.24}" fill="url(#plate)"/>`,
})

/** Hangs from the upper edge of what the brand supervises. */
const badge = (mark: Picture, [from, to]: Ramp): Picture =>
  stack(
    {
      width: 76,
      height: 18,
      body: `<defs><linearGradient id="badge" x1="0" y1="0" x2="1" y2="0"><stop stop-color="${to}"/><stop offset="1" stop-color="${from}"/></linearGradient></defs><path fill="url(#badge)" d="M0 0H76V8a10 10 0 0 1-10 10H10A10 10 0 0 1 0 8z"/>${words(25, 12.6, '平台监管', { size: 10, color: ink.white })}`,
    },
    { picture: scaled(mark, 12), x: 9 },
  )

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
  'monitor-logo': badge(tavio, ramp.blue),
  'monitor-logo-grey': badge(tavioInGrey, grey),
  'qxr-logo': stack(plate(60, ramp.teal), { picture: scaled(orvane, 40) }),
  'qxr-footer': small(orvaneMark('#AAB4C1', '#BFC7D1', '#D3D8E0'), 21),
  'qxr-stone': badge(orvane, ramp.teal),
  'qxr-stone-grey': badge(orvaneInGrey, grey),

  // Grounds for white text
  'login-bg': landscape({ height: 207, tone: tone.blue, horizon: 150 }),
  'qxr-login-bg': landscape({ height: 207, tone: tone.teal, horizon: 150 }),
  newheaderbg: landscape({ height: 296, tone: tone.azure, horizon: 170, fade: 90, sight: 'none' }),
  'qxr-bg': landscape({ height: 296, tone: tone.teal, horizon: 170, fade: 90, sight: 'none' }),
  'station-detail-header-bg': landscape({ height: 240, tone: tone.blue, horizon: 156, fade: 70, sight: 'none' }),
  'qxr-station-detail-header-bg': landscape({ height: 240, tone: tone.teal, horizon: 156, fade: 70, sight: 'none' }),
  personHeaderBackgroundImg: landscape({ height: 240, tone: tone.blue, horizon: 160, fade: 70, sight: 'park' }),
  'qxr-personHeaderBackgroundImg': landscape({ height: 240, tone: tone.teal, horizon: 160, fade: 70, sight: 'park' }),
  // Grounds for dark text, which reaches down into the scene
  lightBg: landscape({ height: 203, tone: tone.paleBlue, horizon: 132, fade: 80, panels: false }),
  'qxr-light-bg': landscape({ height: 203, tone: tone.paleTeal, horizon: 132, fade: 80, panels: false }),
}
