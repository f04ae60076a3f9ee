import { devices } from './emblems/devices'
import { nature } from './emblems/nature'
import { states } from './emblems/states'
import { work } from './emblems/work'
import type { Ramp } from './palette'
import type { Picture } from './picture'

/** A full-colour sign on a grid of 48: a body and, before it, a pane of frosted glass through which the body shimmers. */
export interface EmblemShapes {
  colors: readonly [body: Ramp, pane: Ramp]
  body: string
  /** Paths in white on the body, drawn under the pane. */
  marks?: string
  pane?: string
  /** Paths in white on the pane. */
  signs?: string
}

const emblems = { ...work, ...devices, ...nature, ...states }

export type EmblemName = keyof typeof emblems

const stops = ([from, to]: Ramp) => `<stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/>`

/** Frost: the body blurred behind the pane, a veil of white, then the colour of the pane and its lit edge. */
const glass = (pane: string, solid: string) => `
  <g clip-path="url(#clip)"><g filter="url(#frost)">${solid}</g><rect width="48" height="48" fill="#fff" fill-opacity=".5"/></g>
  <g fill="url(#pane)" fill-opacity=".88">${pane}</g>
  <g fill="none" stroke="url(#edge)" stroke-width=".8">${pane}</g>`

export function emblem(name: EmblemName, size = 48, colors?: EmblemShapes['colors']): Picture {
  const shapes: EmblemShapes = emblems[name]
  const [body, pane] = colors ?? shapes.colors
  const strokes = (paths = '', opacity = 1) =>
    `<path d="${paths}" fill="none" stroke="#fff" stroke-opacity="${opacity}" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>`
  const solid = `<g fill="url(#body)">${shapes.body}</g>${strokes(shapes.marks, 0.85)}`
  return {
    width: size,
    height: size,
    body: `<defs>
      <linearGradient id="body" gradientUnits="userSpaceOnUse" x1="8" y1="4" x2="38" y2="46">${stops(body)}</linearGradient>
      <linearGradient id="pane" gradientUnits="userSpaceOnUse" x1="24" y1="20" x2="44" y2="46">${stops(pane)}</linearGradient>
      <linearGradient id="edge" gradientUnits="userSpaceOnUse" x1="20" y1="20" x2="46" y2="46"><stop stop-color="#fff" stop-opacity=".95"/><stop offset="1" stop-color="#fff" stop-opacity=".2"/></linearGradient>
      <filter id="frost" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="2"/></filter>
      <clipPath id="clip">${shapes.pane ?? ''}</clipPath>
    </defs>
    <g transform="scale(${size / 48})">${solid}
      ${shapes.pane ? glass(shapes.pane, solid) : ''}
      ${strokes(shapes.signs)}
    </g>`,
  }
}
