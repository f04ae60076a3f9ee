import { glyph } from './kit/glyph'
import { ink } from './kit/palette'
import type { Picture } from './kit/picture'
import { landscape, tone } from './kit/scene'

const onTag = (name: string) => glyph(name, { size: 11, color: ink.white, stroke: 1.1 })

/** The shadow that the header card throws on the page. */
const shadow: Picture = {
  width: 375,
  height: 26,
  body: '<defs><radialGradient id="shade" cx=".5" cy="0" r=".46" gradientTransform="matrix(1 0 0 1.9 0 0)"><stop stop-color="#1E4E9C" stop-opacity=".26"/><stop offset=".7" stop-color="#1E4E9C" stop-opacity=".1"/><stop offset="1" stop-color="#1E4E9C" stop-opacity="0"/></radialGradient></defs><rect width="375" height="26" fill="url(#shade)"/>',
}

export default {
  // Header card
  station: landscape({ width: 343, height: 150, tone: tone.azure, horizon: 100, sight: 'field' }),
  shadow,
  'change-picture': glyph('camera', { size: 16, color: ink.white }),
  'switch-station': glyph('arrow-left-right', { size: 14, color: ink.white }),
  abnormal: glyph('triangle-alert', { size: 16, color: ink.red }),
  tip: glyph('info', { size: 14, color: ink.white }),

  // Tags
  pv: onTag('panel'),
  storage: onTag('battery-charging'),
  finance: onTag('landmark'),
  quality: onTag('shield-check'),
  'power-factor': onTag('gauge'),
}
