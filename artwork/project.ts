import { disc, glyph } from './kit/glyph'
import { ink, ramp } from './kit/palette'
import { type Picture, stack } from './kit/picture'

const SIZE = 30

/** A stage of a project: still to come, and under way. */
const stage = (name: string, sign: string) => ({
  [name]: disc(sign, { size: SIZE, colors: ['#D5DAE2', '#B4BCC8'] }),
  [`${name}_blue`]: disc(sign, { size: SIZE, colors: ramp.blue }),
})

const circle = (size: number, fill: string, edge: string): Picture => ({
  width: size,
  height: size,
  body: `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2 - 0.75}" fill="${fill}" stroke="${edge}" stroke-width="1.5"/>`,
})

export default {
  // Stages
  ...stage('declare', 'stamp'),
  ...stage('build', 'hard-hat'),
  ...stage('combined', 'plug-zap'),
  ...stage('delivery', 'handshake'),
  checked: disc('check', { size: SIZE, colors: ['#8CC3FB', '#489BF9'] }),
  notice: glyph('megaphone', { size: 12, color: ink.blue }),

  // Matters of a period
  'matter-done': disc('check', { size: 16, colors: ramp.blue }),
  'matter-open': disc('ellipsis', { size: 16, colors: ['#D5DAE2', '#B4BCC8'] }),
  deliver: glyph('upload', { size: 14, color: ink.blue }),
  'add-pdf': glyph('file-up', { size: 32, color: ink.blue }),
  'add-picture': glyph('image-up', { size: 32, color: ink.blue }),
  calendar: glyph('calendar-days', { size: 16, color: ink.blue }),

  // Matters on the timeline
  milestone: disc('flag', { size: 25, colors: ramp.dusk }),
  'milestone-light': disc('flag', { size: 25, colors: ['#E3E0F3', '#F0D9E4'] }),
  checked_circle: stack(circle(11, ink.blue, ink.blue), {
    picture: glyph('check', { size: 8, color: ink.white, stroke: 1.3 }),
  }),
  circle: circle(9, ink.white, '#D9C7DA'),
  handover: glyph('handshake', { size: 15, color: ink.blue }),
  'handover-light': glyph('handshake', { size: 15, color: '#BBD9FB' }),
  upload: glyph('calendar-plus', { size: 18, color: ink.blue }),

  // Contracts
  'add-contract': glyph('circle-plus', { size: 35, color: ink.blue }),

  // What became of a new user
  'user-added': disc('user-check', { size: 60, colors: ramp.teal }),
  'user-refused': disc('user-x', { size: 60, colors: ramp.red }),
}
