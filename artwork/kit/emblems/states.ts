import type { EmblemShapes } from '../emblem'
import { ramp } from '../palette'
import { badge, cloud, sheetOfPaper } from './shapes'

const { blue, sky, amber, orange } = ramp
const tilted = 'transform="rotate(-42 24 24) translate(-1.8 -2.4) scale(1.1)"'

/** Signs of what is missing, failed or under way. */
export const states = {
  survey: {
    colors: [blue, amber],
    body: '<path d="M11 7.5h3.5A4.500 4.5 0 0 1 19 4h4a4.500 4.5 0 0 1 4.5 3.5H31a5 5 0 0 1 5 5V39a5 5 0 0 1-5 5H11a5 5 0 0 1-5-5V12.5a5 5 0 0 1 5-5z"/>',
    marks: 'M12 19.5l2 2 3.5-4M22 20h8M12 29.5l2 2 3.5-4',
    pane: '<path d="M40.5 17.6l3.9 3.9a2.500 2.5 0 0 1 0 3.5L29 40.4a3 3 0 0 1-1.5.8l-5.3 1.2a1.500 1.5 0 0 1-1.8-1.8l1.2-5.3a3 3 0 0 1 .8-1.5L37 17.6a2.500 2.5 0 0 1 3.5 0z"/>',
    signs: 'M34.5 23.5l4 4',
  },
  openBox: {
    colors: [blue, sky],
    body: '<path d="M24 4.5l16.8 7a2 2 0 0 1 1.2 1.8v21.4a2 2 0 0 1-1.2 1.8L24 43.5 7.2 36.5A2 2 0 0 1 6 34.7V13.3a2 2 0 0 1 1.2-1.8z"/>',
    marks: 'M24 22v19',
    pane: '<path d="M7.7 11.7L24 19l16.3-7.3 4.7 7a1.500 1.5 0 0 1-.7 2.2L29.8 27a2 2 0 0 1-2.4-.8L24 20.5l-3.4 5.7a2 2 0 0 1-2.4.800L3.7 20.9a1.500 1.5 0 0 1-.7-2.2z"/>',
  },
  unplugged: {
    colors: [sky, amber],
    body: `<g ${tilted}><path d="M-1 22.3h7.5a9.500 9.5 0 0 1 9.3-7.3h5A1.700 1.7 0 0 1 22.5 16.7v14.6a1.700 1.7 0 0 1-1.7 1.7h-5a9.500 9.5 0 0 1-9.3-7.3H-1a1.700 1.7 0 0 1 0-3.4z"/><rect x="21" y="18" width="6.5" height="3.4" rx="1.7"/><rect x="21" y="26.5" width="6.5" height="3.4" rx="1.7"/></g>`,
    pane: `<path ${tilted} d="M32.2 15h5a9.500 9.5 0 0 1 9.3 7.3H49a1.700 1.7 0 0 1 0 3.4h-2.5A9.500 9.5 0 0 1 37.2 33h-5a1.700 1.7 0 0 1-1.7-1.7V16.7a1.700 1.7 0 0 1 1.7-1.7z"/>`,
    signs: '',
  },
  cloudOff: {
    colors: [sky, orange],
    body: cloud(3, 7),
    marks: 'M11 24h9',
    pane: badge,
    signs: 'M31.5 30.5l7 7M38.5 30.5l-7 7',
  },
  search: {
    colors: [sky, blue],
    body: sheetOfPaper,
    marks: 'M13 14h9M13 21h6',
    pane: '<path fill-rule="evenodd" d="M31 19a11 11 0 0 1 9.4 16.7l4.3 4.3a3 3 0 0 1-4.3 4.3l-4.2-4.2A11 11 0 1 1 31 19z"/>',
    signs: 'M28 27l6 6M34 27l-6 6',
  },
  locked: {
    colors: [blue, amber],
    body: '<path d="M22.9 3.3a3 3 0 0 1 2.2 0l14 5A3 3 0 0 1 41 11v12c0 10.5-7 17.5-16.2 21.2a2.500 2.5 0 0 1-1.7 0C14 40.5 7 33.5 7 23V11a3 3 0 0 1 1.9-2.7z"/>',
    marks: 'M14 22v-7l6-2.2',
    pane: '<path d="M26 27v-2.5a7 7 0 0 1 14 0V27a4 4 0 0 1 4 4v9a4 4 0 0 1-4 4H26a4 4 0 0 1-4-4v-9a4 4 0 0 1 4-4zm3.5 0h7v-2.5a3.500 3.5 0 0 0-7 0z"/>',
    signs: 'M33 34v3.5',
  },
  findPerson: {
    colors: [sky, blue],
    body: '<circle cx="19" cy="13" r="9"/><path d="M3 41.5C3 32 9.5 25.5 19 25.5S35 32 35 41.5c0 1.9-1.3 3-3 3H6c-1.7 0-3-1.1-3-3z"/>',
    pane: '<path fill-rule="evenodd" d="M33 22a10 10 0 0 1 8.5 15.2l3.4 3.4a2.800 2.8 0 0 1-4 4l-3.5-3.4A10 10 0 1 1 33 22z"/>',
    signs: 'M29.5 32h7',
  },
  crane: {
    colors: [amber, blue],
    body: '<path d="M13 4.5a2 2 0 0 1 3.6-1.2L22 10h21a2 2 0 0 1 0 4H20.5v25.5H24a2.300 2.3 0 0 1 0 4.6H8a2.300 2.3 0 0 1 0-4.6h3.5V14H5a2 2 0 0 1 0-4h6.5z"/>',
    marks: 'M14.5 20l3 4-3 4 3 4M37 15v6',
    pane: '<rect x="25" y="22" width="20" height="15" rx="4.5"/>',
    signs: 'M31 29.5h8M35 25.5v8',
  },
} as const satisfies Record<string, EmblemShapes>
