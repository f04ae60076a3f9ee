import { type EmblemName, emblem } from './emblem'
import type { Ramp } from './palette'
import { type Picture, stack } from './picture'

/** Muted colours for what should not shout: empty lists, failures. */
const muted: [Ramp, Ramp] = [
  ['#D5E5FA', '#A3C4EF'],
  ['#8DBBF5', '#5E9BEA'],
]

interface StageOptions {
  width?: number
  height?: number
  /** In full colour, for an invitation rather than for an empty place. */
  bright?: boolean
}

/** An illustration: an emblem in a round of soft light, with what floats about it. */
export function stage(name: EmblemName, { width = 160, height = 160, bright = false }: StageOptions = {}): Picture {
  const size = height * 0.5
  const x = width / 2
  const y = height * 0.5
  const radius = height * 0.42
  const [strong, soft] = bright ? ['#0A75EE', '#FAAB0C'] : ['#8DBBF5', '#A3C4EF']
  const at = (dx: number, dy: number) => `translate(${x + dx * radius} ${y + dy * radius})`
  const star = 'M0-6C.8-1.6 1.6-.8 6 0 1.6.8.8 1.6 0 6-.8 1.6-1.6.8-6 0-1.6-.8-.8-1.6 0-6z'
  const base: Picture = {
    width,
    height,
    body: `<defs>
        <linearGradient id="round" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#DCEBFE"/><stop offset="1" stop-color="#F5F9FF"/></linearGradient>
        <radialGradient id="shadow"><stop stop-color="#7FA9DC" stop-opacity=".5"/><stop offset="1" stop-color="#7FA9DC" stop-opacity="0"/></radialGradient>
      </defs>
      <circle cx="${x}" cy="${y}" r="${radius}" fill="url(#round)"/>
      <ellipse cx="${x}" cy="${y + size * 0.56}" rx="${size * 0.52}" ry="${size * 0.075}" fill="url(#shadow)"/>
      <g transform="${at(-0.98, -0.42)}"><path d="${star}" fill="${strong}"/></g>
      <g transform="${at(0.86, -0.78)} scale(.7)"><path d="${star}" fill="${soft}"/></g>
      <g fill="none" stroke-width="2"><circle transform="${at(1.04, 0.12)}" r="3.5" stroke="${strong}"/><circle transform="${at(-0.88, 0.6)}" r="2.5" stroke="${soft}"/></g>
      <circle transform="${at(-0.62, -0.92)}" r="2" fill="${soft}"/>`,
  }
  return stack(base, { picture: emblem(name, size, bright ? undefined : muted) })
}
