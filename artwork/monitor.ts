import { emblem } from './kit/emblem'
import { glyph } from './kit/glyph'
import { ink, ramp } from './kit/palette'
import type { Picture } from './kit/picture'

/** A dial from -115° to 115°, on a grid of 288 × 195 around (144, 144). */
function dial(stroke: string): Picture {
  const radius = 108
  const at = (degrees: number, distance = radius) => {
    const angle = (degrees * Math.PI) / 180
    return `${(144 + distance * Math.sin(angle)).toFixed(2)} ${(144 - distance * Math.cos(angle)).toFixed(2)}`
  }
  const marks = Array.from({ length: 11 }, (_, index) => 23 * index - 115).map(
    (degrees) => `M${at(degrees, 86)}L${at(degrees, 78)}`,
  )
  return {
    width: 108,
    height: 73,
    body: `<defs><linearGradient id="health" gradientUnits="userSpaceOnUse" x1="30" y1="0" x2="258" y2="0"><stop stop-color="${ramp.amber[1]}"/><stop offset=".5" stop-color="${ink.teal}"/><stop offset="1" stop-color="${ramp.blue[1]}"/></linearGradient></defs>
      <g transform="scale(.375)" fill="none"><path d="M${at(-115)}A${radius} ${radius} 0 1 1 ${at(115)}" stroke="${stroke}" stroke-width="18"/><path d="${marks.join('')}" stroke="${ink.hint}" stroke-width="3" stroke-linecap="round"/></g>`,
  }
}

/** Points up and turns about its middle. */
const needle = ([light, deep]: readonly [string, string]): Picture => ({
  width: 10,
  height: 64,
  body: `<path d="M5 3.500L2.600 32h4.800z" fill="${light}"/><path d="M5 3.500V32h2.400z" fill="${deep}"/><circle cx="5" cy="32" r="4.200" fill="${deep}"/><circle cx="5" cy="32" r="1.700" fill="${ink.white}"/>`,
})

const state = (name: string, color: string) => glyph(name, { size: 16, color })

/** How a system or a station runs. */
export default {
  normal: state('circle-check', ink.teal),
  abnormal: state('triangle-alert', ink.red),
  offline: state('unplug', ink.amber),

  energy: emblem('energy', 26),
  power: emblem('pv', 26),
  'theoretical-power': emblem('sun', 26),
  'power-ratio': emblem('gauge', 26),

  dial: dial('url(#health)'),
  'dial-empty': dial(ink.hint),
  'needle-yellow': needle(ramp.amber),
  'needle-green': needle(ramp.teal),
  'needle-blue': needle(ramp.blue),
}
