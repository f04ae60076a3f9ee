import { tavioMark } from './kit/marks'
import { ink, ramp } from './kit/palette'
import { type Picture, scaled, stack } from './kit/picture'

/** App stores want 1024 pixels; files hold three for each point. */
const SIDE = 1024 / 3

/** Phones cut the icon into their own shape, so it reaches into every corner. */
const ground: Picture = {
  width: SIDE,
  height: SIDE,
  body: `<defs><linearGradient id="ground" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${ramp.blue[0]}"/><stop offset="1" stop-color="${ramp.blue[1]}"/></linearGradient></defs><rect width="${SIDE}" height="${SIDE}" fill="url(#ground)"/>`,
}
const nothing: Picture = { width: SIDE, height: SIDE, body: '' }
const mark = (share: number, ray: string = ramp.amber[0]) => ({
  picture: scaled(tavioMark(ink.white, ray), SIDE * share),
})

/** Pictures that the phone shows outside the app. `app.config.ts` names them. */
export default {
  icon: stack(ground, mark(0.64)),
  // Android shows only the middle two thirds of the two layers.
  'icon-foreground': stack(nothing, mark(0.42)),
  // Android colours it after the user's wallpaper.
  'icon-monochrome': stack(nothing, mark(0.42, '#ffffff99')),
  splash: scaled(tavioMark(ink.blue, ink.amber), 120),
}
