import { orvaneMark, tavioMark } from './kit/marks'
import { ink, type Ramp, ramp } from './kit/palette'
import { type Picture, scaled, stack } from './kit/picture'

/** App stores want 1024 pixels; files hold three for each point. */
const SIDE = 1024 / 3

/** Phones cut the icon into their own shape, so it reaches into every corner. */
const ground = ([from, to]: Ramp): Picture => ({
  width: SIDE,
  height: SIDE,
  body: `<defs><linearGradient id="ground" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="${SIDE}" height="${SIDE}" fill="url(#ground)"/>`,
})
const nothing: Picture = { width: SIDE, height: SIDE, body: '' }

const icon = (colors: Ramp, mark: Picture) => stack(ground(colors), { picture: scaled(mark, SIDE * 0.64) })
/** Android shows only the middle two thirds of its two layers. */
const layer = (mark: Picture) => stack(nothing, { picture: scaled(mark, SIDE * 0.42) })

/** Android shows only the shape, in a colour of its own. */
const sign = (mark: Picture) => stack({ width: 24, height: 24, body: '' }, { picture: scaled(mark, 22) })

const tavio = tavioMark(ink.white, ramp.amber[0])
const orvane = orvaneMark(ink.white, '#D5F7EF', '#9BE8D8')

/** Pictures that the phone shows outside the app. `app.config.ts` names them. */
export default {
  icon: icon(ramp.blue, tavio),
  'icon-foreground': layer(tavio),
  // Android colours it after the user's wallpaper.
  'icon-monochrome': layer(tavioMark(ink.white, '#ffffff99')),
  notification: sign(tavioMark(ink.white, '#ffffff99')),
  splash: scaled(tavioMark(ink.blue, ink.amber), 120),

  'qxr-icon': icon(ramp.teal, orvane),
  'qxr-icon-foreground': layer(orvane),
  'qxr-icon-monochrome': layer(orvaneMark(ink.white, '#ffffffcc', '#ffffff99')),
  'qxr-notification': sign(orvaneMark(ink.white, '#ffffffcc', '#ffffff99')),
  'qxr-splash': scaled(orvaneMark(ramp.teal[1], '#3FC4B2', ramp.teal[0]), 120),
}
