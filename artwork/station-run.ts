import { disc, glyph, tinted } from './kit/glyph'
import { ink, ramp } from './kit/palette'
import type { Picture } from './kit/picture'
import { landscape, tone } from './kit/scene'

/** Beside the name of a system that is not in service yet. */
const stage = (name: string) => disc(name, { size: 24, colors: ramp.blue })

const BUILDING = '#4D77E2'
const TESTING = '#E4664A'

/** On a tag of its colour. */
const onTag = (name: string, color: string) => glyph(name, { size: 12, color, stroke: 1.1 })

/** The stations in one state of construction. */
const state = (name: string, color: string) => glyph(name, { size: 15, color })

/** Lies within the ring of all stations. */
const middle: Picture = {
  width: 95,
  height: 95,
  body: '<defs><radialGradient id="glow" cy="1" r="1"><stop stop-color="#DCE9FB"/><stop offset=".75" stop-color="#F7FAFE"/></radialGradient></defs><circle cx="47.5" cy="47.5" r="46" fill="url(#glow)"/>',
}

const divider: Picture = {
  width: 52,
  height: 1,
  body: '<defs><linearGradient id="line"><stop stop-color="#9DB8E6" stop-opacity="0"/><stop offset=".5" stop-color="#9DB8E6"/><stop offset="1" stop-color="#9DB8E6" stop-opacity="0"/></linearGradient></defs><rect width="52" height="1" fill="url(#line)"/>',
}

export default {
  'grid-bg': landscape({ height: 293, tone: tone.paleBlue, horizon: 96, fade: 150, sight: 'grid', panels: false }),
  construction: stage('hammer'),
  adjusting: stage('wrench'),

  // Ring and lines over the asset list
  'total-bg': middle,
  'total-divider': divider,
  running: state('zap', '#26CAC0'),
  building: state('hammer', BUILDING),
  debugging: state('wrench', TESTING),

  // Rows
  quality: onTag('shield-check', BUILDING),
  finance: onTag('landmark', TESTING),
  'tip-error': glyph('triangle-alert', { size: 15, color: '#EA576F' }),
  pin: glyph('pin', { size: 20, color: ink.faint }),
  pinned: tinted('pin', { size: 20, color: ink.blue }),
}
