import { emblem } from './kit/emblem'
import { disc, glyph } from './kit/glyph'
import { ink, type Ramp, ramp } from './kit/palette'
import type { Picture } from './kit/picture'
import { words } from './kit/words'

/** Light of one colour behind the head of a device's page; it fades out into the page. */
const light = (color: string, height = 191): Picture => ({
  width: 375,
  height,
  body: `<defs>
      <linearGradient id="fall" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${color}" stop-opacity=".34"/><stop offset=".55" stop-color="${color}" stop-opacity=".15"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></linearGradient>
      <radialGradient id="glow"><stop stop-color="#fff" stop-opacity=".75"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
      <linearGradient id="ring" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${color}" stop-opacity=".3"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></linearGradient>
    </defs>
    <rect width="375" height="${height}" fill="url(#fall)"/>
    <ellipse cx="70" cy="20" rx="190" ry="110" fill="url(#glow)"/>
    <g fill="none" stroke="url(#ring)">${[44, 74, 108, 146].map((radius) => `<circle cx="322" cy="52" r="${radius}"/>`).join('')}</g>`,
})

/** Behind a station's efficiency, whose state it names in the corner. */
const efficiency = (state: string, [from, to]: Ramp): Picture => ({
  width: 176,
  height: 74.68,
  body: `<defs><linearGradient id="ground" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${to}"/><stop offset="1" stop-color="${from}"/></linearGradient><clipPath id="frame"><rect width="176" height="74.68" rx="8"/></clipPath></defs>
    <g clip-path="url(#frame)"><rect width="176" height="74.68" fill="url(#ground)"/>
    <g fill="none" stroke="#fff" stroke-opacity=".2">${[26, 44, 62].map((radius) => `<circle cx="164" cy="74" r="${radius}"/>`).join('')}</g>
    <path d="M${174 - 11 * state.length - 8} 0H176V18H${174 - 11 * state.length}a8 8 0 0 1-8-8z" fill="#fff" fill-opacity=".28"/></g>
    ${words(173 - 11 * state.length, 12.6, state, { size: 10, color: ink.white, spacing: 0.4 })}`,
})

/** The sign of a category of notices. */
const category = (name: string, colors: (typeof ramp)[keyof typeof ramp], size = 48) => disc(name, { size, colors })

export default {
  alarms: category('siren', ramp.red),
  tasks: category('clipboard-check', ramp.blue),
  'early-warnings': category('trending-down', ramp.amber),
  announcements: category('megaphone', ramp.teal),
  announcement: category('megaphone', ramp.teal, 24),
  task: category('clipboard-check', ramp.blue, 24),
  close: glyph('x', { size: 12, color: ink.orange }),
  // Behind devices: at work, in a fault, abnormal, asleep
  'bg-normal': light(ink.teal),
  'bg-error': light(ink.red),
  'bg-standby': light(ink.orange),
  'bg-warning': light(ink.amber),
  // Behind a message, by how grave it is
  'bg-red': light(ink.red, 294),
  'bg-orange': light(ink.orange, 294),
  'bg-yellow': light(ink.amber, 294),
  'bg-blue': light(ink.blue, 294),
  'notification-icon': disc('bell', { size: 24, colors: ramp.red }),
  'device-warning': disc('siren', { size: 24, colors: ramp.orange }),
  'early-warning': category('trending-down', ramp.amber, 24),
  // Under a notice: it can become a task, or is one
  'to-task': glyph('clipboard-plus', { size: 16, color: ink.blue }),
  'is-task': glyph('clipboard-check', { size: 16, color: ink.faint }),
  'state-unusual': disc('activity', { size: 24, colors: ramp.amber }),
  'ms-fast-run': glyph('triangle-alert', { size: 12, color: ink.faint }),
  'ms-time': glyph('hourglass', { size: 12, color: ink.faint }),
  'ms-online': glyph('clock', { size: 12, color: ink.faint }),
  'icon-status-excellent': efficiency('优秀', ramp.teal),
  'icon-status-good': efficiency('正常', ramp.blue),
  'icon-status-inefficient': efficiency('需关注', ramp.orange),
  'pv-plant': emblem('pv', 72),
  explain: glyph('circle-question-mark', { size: 14, color: ink.white }),
  recordIcon: glyph('clipboard-list', { size: 18, color: ink.blue }),
}
