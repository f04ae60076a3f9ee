import type { EmblemShapes } from '../emblem'
import { ramp } from '../palette'
import { badge, cloud } from './shapes'

const { blue, sky, teal, green, amber, orange, violet, grey } = ramp

/** Signs of the weather, within the middle 42 rows of the grid, and of what clean energy saves. */
export const nature = {
  sun: {
    colors: [amber, orange],
    body: `<circle cx="24" cy="24" r="11.5"/>${[0, 45, 90, 135, 180, 225, 270, 315]
      .map((turn) => `<rect x="22" y="3.5" width="4" height="6.5" rx="2" transform="rotate(${turn} 24 24)"/>`)
      .join('')}`,
    pane: '<circle cx="24" cy="24" r="7"/>',
  },
  sunAndCloud: {
    colors: [amber, sky],
    body: '<circle cx="31" cy="17" r="12.5"/>',
    pane: cloud(3, 17),
  },
  clouds: {
    colors: [grey, ['#E3E9F1', '#B9C4D3']],
    body: cloud(13, 5, 0.8),
    pane: cloud(1, 15),
  },
  moon: {
    colors: [violet, amber],
    body: '<path d="M22.5 4.5c1.400-.2 2.2 1.3 1.4 2.5a13.500 13.5 0 0 0 18 19.2c1.200-.7 2.7.200 2.4 1.6A20.300 20.3 0 1 1 22.5 4.5z"/>',
    pane: '<path d="M36 5c.9 4.8 2.2 6.1 7 7-4.8.9-6.1 2.2-7 7-.9-4.8-2.2-6.1-7-7 4.8-.9 6.1-2.2 7-7z"/>',
  },
  rain: {
    colors: [sky, blue],
    body: cloud(3.5, 4),
    pane: '<rect x="13" y="26" width="5" height="11" rx="2.5" transform="rotate(20 15 31)"/><rect x="23.5" y="30" width="5" height="14" rx="2.5" transform="rotate(20 26 37)"/><rect x="34" y="26" width="5" height="11" rx="2.5" transform="rotate(20 36 31)"/>',
  },
  snow: {
    colors: [sky, violet],
    body: cloud(3.5, 4),
    pane: '<circle cx="13" cy="34" r="3.6"/><circle cx="24" cy="40" r="3.6"/><circle cx="35" cy="34" r="3.6"/><circle cx="24" cy="30" r="2.6"/>',
  },
  haze: {
    colors: [amber, grey],
    body: '<path d="M24 6a15 15 0 0 1 15 15v2H9v-2A15 15 0 0 1 24 6z"/>',
    pane: '<rect x="3" y="20.5" width="39" height="6" rx="3"/><rect x="11" y="29" width="34" height="6" rx="3"/><rect x="6" y="37.5" width="28" height="6" rx="3"/>',
  },
  dust: {
    colors: [grey, amber],
    body: cloud(3.5, 4),
    pane: '<rect x="4" y="25" width="26" height="5.5" rx="2.75"/><rect x="14" y="33" width="30" height="5.5" rx="2.75"/><circle cx="36.5" cy="27.7" r="2.75"/><circle cx="7.5" cy="35.7" r="2.75"/>',
  },
  tornado: {
    colors: [orange, amber],
    body: '<rect x="4" y="4.5" width="40" height="7" rx="3.5"/><rect x="10" y="20.5" width="26" height="7" rx="3.5"/><rect x="20" y="36.5" width="12" height="7" rx="3.5"/>',
    pane: '<rect x="8" y="12.5" width="33" height="7" rx="3.5"/><rect x="16" y="28.5" width="19" height="7" rx="3.5"/>',
  },
  unknownSky: {
    colors: [grey, grey],
    body: cloud(3.5, 8),
    pane: badge,
    signs: 'M31.7 31.5a3.300 3.3 0 1 1 5 2.8c-1.1.700-1.7 1.2-1.7 2.2M35 39.7h.01',
  },
  coal: {
    colors: [['#8D99AC', '#4E5A70'], orange],
    body: '<path d="M14.7 14.5l8-6.3a4 4 0 0 1 3.9-.6l9.7 3.9a4 4 0 0 1 2.4 2.7l3.1 12.6a4 4 0 0 1-.5 3.1l-6 9.3a4 4 0 0 1-3 1.8l-19 1.5a4 4 0 0 1-3.5-1.6l-5-6.8a4 4 0 0 1-.7-3.2l2.3-10.6a4 4 0 0 1 1.3-2.2z"/>',
    marks: 'M13 27l7.5-9.5 9 3.5',
    pane: '<path d="M34.5 21.5c.8 4.5 9 7.5 9 14.5a9 9 0 0 1-18 0c0-3.5 1.8-5.5 3.3-7.5.4 1.7 1.2 2.7 2.4 3.2-.4-4 .6-7.7 3.3-10.2z"/>',
    signs: 'M34.5 35.5c1.500 1.3 2 2.5 1.8 4',
  },
  co2: {
    colors: [sky, green],
    body: cloud(3, 6),
    marks: 'M18.5 17.5a4 4 0 1 0 0 6M27 16.5a4 4 0 1 1 0 8 4 4 0 0 1 0-8z',
    pane: badge,
    signs: 'M35 28.5v10M30.7 34.5l4.3 4.3 4.3-4.3',
  },
  tree: {
    colors: [green, teal],
    body: '<path d="M22 3a12 12 0 0 1 11.8 9.8A10.500 10.5 0 0 1 31.5 33H25v9a2.500 2.5 0 0 1-5 0v-9h-7.5a10.500 10.5 0 0 1-2.3-20.2A12 12 0 0 1 22 3z"/>',
    marks: 'M22.5 31V19.5M22.5 26l5-4',
    pane: badge,
    signs: 'M35 29.5v9M30.5 34h9',
  },
} as const satisfies Record<string, EmblemShapes>
