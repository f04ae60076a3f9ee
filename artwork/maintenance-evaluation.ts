import { emblem } from './kit/emblem'
import { ink } from './kit/palette'
import { type Picture, stack } from './kit/picture'
import { words } from './kit/words'

/** A light behind the title; it fades out into the page. */
const ground: Picture = {
  width: 375,
  height: 240,
  body: `<defs>
      <linearGradient id="fall" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#BFDAFF"/><stop offset=".6" stop-color="#DDEAFF" stop-opacity=".8"/><stop offset="1" stop-color="#DDEAFF" stop-opacity="0"/></linearGradient>
      <radialGradient id="glow"><stop stop-color="#fff" stop-opacity=".8"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
    </defs>
    <rect width="375" height="240" fill="url(#fall)"/>
    <ellipse cx="60" cy="30" rx="180" ry="110" fill="url(#glow)"/>
    <g fill="none" stroke="#fff" stroke-opacity=".5">${[52, 78, 108].map((radius) => `<circle cx="307" cy="79" r="${radius}"/>`).join('')}</g>`,
}

export default {
  'header-bg': stack(ground, { picture: emblem('report', 74), x: 270, y: 42 }),
  title: { width: 100, height: 32, body: words(0, 25, '检修评估', { size: 24, color: ink.text }) },
}
