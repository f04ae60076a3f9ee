import { disc, glyph } from './kit/glyph'
import { ink, type Ramp, ramp } from './kit/palette'
import type { Picture } from './kit/picture'

const measure = (name: string) => glyph(name, { size: 12, color: ink.soft, stroke: 1.1 })
const part = (name: string, color: string) => glyph(name, { size: 16, color, fill: `${color}2e` })
const status = (name: string, colors: Ramp) => disc(name, { size: 10, colors, share: 0.7 })

/** Stands on the left edge of a cluster's frame. */
const marker = ([from, to]: Ramp): Picture => ({
  width: 6,
  height: 46,
  body: `<defs><linearGradient id="lamp" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="6" height="46" rx="3" fill="url(#lamp)"/><path d="M3 8v30" stroke="#fff" stroke-opacity=".7" stroke-width="1.2" stroke-linecap="round"/>`,
})

export default {
  // What a cabinet holds
  pcs: part('arrow-right-left', ink.violet),
  battery: part('battery-charging', ink.orange),
  cooler: part('thermometer-snowflake', ink.blue),
  'air-conditioner': part('air-vent', ink.teal),
  'fire-protection': part('fire-extinguisher', ink.red),
  cluster: glyph('layers', { size: 15, color: ink.violet, fill: `${ink.violet}2e` }),

  // What is measured
  'active-power': measure('zap'),
  'inside-temperature': measure('thermometer'),
  charge: measure('battery-charging'),
  discharge: measure('battery-full'),
  level: measure('battery-medium'),
  health: measure('activity'),

  'marker-normal': marker(ramp.green),
  'marker-error': marker(ramp.red),

  // How a battery is
  standby: status('pause', ramp.amber),
  fault: status('zap', ramp.red),
  abnormal: status('minus', ramp.amber),
  stoppage: status('power', ramp.orange),
  dormancy: status('moon', ramp.teal),
  offline: status('x', ramp.grey),
}
