import type { EmblemShapes } from '../emblem'
import { ramp } from '../palette'
import { badge, cloud } from './shapes'

const { blue, sky, amber, orange } = ramp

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
  cloudOff: {
    colors: [sky, orange],
    body: cloud(3, 7),
    marks: 'M11 24h9',
    pane: badge,
    signs: 'M31.5 30.5l7 7M38.5 30.5l-7 7',
  },
  findPerson: {
    colors: [sky, blue],
    body: '<circle cx="19" cy="13" r="9"/><path d="M3 41.5C3 32 9.5 25.5 19 25.5S35 32 35 41.5c0 1.9-1.3 3-3 3H6c-1.7 0-3-1.1-3-3z"/>',
    pane: '<path fill-rule="evenodd" d="M33 22a10 10 0 0 1 8.5 15.2l3.4 3.4a2.800 2.8 0 0 1-4 4l-3.5-3.4A10 10 0 1 1 33 22z"/>',
    signs: 'M29.5 32h7',
  },
} as const satisfies Record<string, EmblemShapes>
