import type { EmblemShapes } from '../emblem'
import { ramp } from '../palette'
import { badge, solarPanel } from './shapes'

const { blue, sky, teal, green, amber, violet } = ramp

/** Signs of systems and devices. */
export const devices = {
  pv: {
    colors: [blue, amber],
    body: `${solarPanel}<path d="M22 36.5h4V41h4a1.800 1.8 0 0 1 0 3.6H18a1.800 1.8 0 0 1 0-3.6h4z"/>`,
    marks: 'M6.5 21h35M19.5 9.2L17.5 33.3M28.5 9.2L30.5 33.3',
    pane: '<circle cx="36" cy="35" r="9.5"/>',
    signs: 'M36 32a3 3 0 1 1 0 6 3 3 0 0 1 0-6z',
  },
  battery: {
    colors: [teal, green],
    body: '<path d="M17 7h2V6a2 2 0 0 1 2-2h6a2 2 0 0 1 2 2v1h2a6 6 0 0 1 6 6v25a6 6 0 0 1-6 6H17a6 6 0 0 1-6-6V13a6 6 0 0 1 6-6z"/>',
    marks: 'M18 15h12',
    pane: '<rect x="7" y="23" width="34" height="15" rx="5.5"/>',
    signs: 'M25.5 25.5l-4 5h5l-4 5',
  },
  charger: {
    colors: [amber, blue],
    body: '<path d="M13 4h15a5 5 0 0 1 5 5v31h1.5a2 2 0 0 1 0 4h-28a2 2 0 0 1 0-4H8V9a5 5 0 0 1 5-5z"/>',
    marks: 'M15 12h11M15 18.5h11',
    pane: '<path d="M32 19.5V17a1.500 1.5 0 0 1 3 0v2.5h3V17a1.500 1.5 0 0 1 3 0v2.5h1.5A1.500 1.5 0 0 1 44 21v5.5a7.500 7.5 0 0 1-6 7.3V37a6.500 6.5 0 0 1-13 0 2 2 0 0 1 4 0 2.5 2.5 0 0 0 5 0v-3.5a7.500 7.5 0 0 1-5-7V21a1.500 1.5 0 0 1 1.5-1.5z"/>',
  },
  inverter: {
    colors: [blue, teal],
    body: '<path d="M11 4h26a6 6 0 0 1 6 6v23a6 6 0 0 1-6 6H11a6 6 0 0 1-6-6V10a6 6 0 0 1 6-6z"/><rect x="11" y="38" width="5" height="7" rx="2"/><rect x="21.5" y="38" width="5" height="7" rx="2"/><rect x="32" y="38" width="5" height="7" rx="2"/>',
    marks: 'M12 11h.01M17.5 11h.01M30 11h6',
    pane: '<rect x="10" y="17" width="28" height="16" rx="5"/>',
    signs: 'M15 25c2.500-5.5 6-5.5 9 0s6.5 5.5 9 0',
  },
  converter: {
    colors: [violet, sky],
    body: '<rect x="7" y="4" width="34" height="38" rx="6"/><rect x="11" y="41" width="7" height="4" rx="1.5"/><rect x="30" y="41" width="7" height="4" rx="1.5"/>',
    marks: 'M14 11h20M14 16.5h20',
    pane: '<rect x="12" y="22" width="24" height="15" rx="5"/>',
    signs: 'M17 27.5h13l-2.5-2.3M31 32H18l2.5 2.3',
  },
  batteryCluster: {
    colors: [teal, amber],
    body: '<rect x="6" y="4" width="36" height="11.5" rx="4"/><rect x="6" y="18.2" width="36" height="11.5" rx="4"/><rect x="6" y="32.5" width="36" height="11.5" rx="4"/>',
    marks: 'M12 9.7h.01M17.5 9.7h8M12 24h.01M17.5 24h5M12 38.2h.01M17.5 38.2h4',
    pane: '<circle cx="34" cy="34" r="10.5"/>',
    signs: 'M35.5 28l-5 6.5h7l-5 6.5',
  },
  cabinet: {
    colors: [blue, green],
    body: '<path d="M12 3h24a5 5 0 0 1 5 5v33h.5a1.800 1.8 0 0 1 0 3.6h-35a1.800 1.8 0 0 1 0-3.6H7V8a5 5 0 0 1 5-5z"/>',
    marks: 'M24 8v28M19.5 21v3.5M28.5 21v3.5',
    pane: '<circle cx="35" cy="33" r="10.5"/>',
    signs: 'M30 33.5c1.500-3.3 3.5-3.3 5 0s3.5 3.3 5 0',
  },
  weatherStation: {
    colors: [amber, sky],
    body: '<path d="M17 3a7 7 0 0 1 7 7v16.3a11 11 0 1 1-14 0V10a7 7 0 0 1 7-7z"/>',
    marks: 'M17 12v17',
    pane: '<path d="M33.5 9a9 9 0 0 1 8.7 6.7A6.500 6.5 0 0 1 40 28H27a8 8 0 0 1-1.7-15.8A9 9 0 0 1 33.5 9z"/>',
    signs: 'M27 21h9M31 15.5h4',
  },
  camera: {
    colors: [sky, blue],
    body: '<path d="M8.5 9.2l29.5 7.2a4 4 0 0 1 2.9 4.8l-2 8a4 4 0 0 1-4.8 2.9L21 28.9l-3.3 8.6a4 4 0 0 1-3.7 2.5H8v2a2 2 0 0 1-4 0V31a2 2 0 0 1 4 0v4.5h5l3-7.8-11-2.7a3 3 0 0 1-2.2-3.6L4.9 11.4a3 3 0 0 1 3.6-2.2z"/>',
    marks: 'M11 15.5l9 2.2',
    pane: '<circle cx="36" cy="24" r="9"/>',
    signs: 'M36 21a3 3 0 1 1 0 6 3 3 0 0 1 0-6z',
  },
  collector: {
    colors: [violet, teal],
    body: '<path d="M11 22V8a2 2 0 0 1 4 0v14h18V8a2 2 0 0 1 4 0v14h1a6 6 0 0 1 6 6v9a6 6 0 0 1-6 6H10a6 6 0 0 1-6-6v-9a6 6 0 0 1 6-6z"/>',
    marks: 'M12 32.5h.01M18.5 32.5h.01M19 12.5a7 7 0 0 1 10 0',
    pane: '<rect x="24" y="26.5" width="21" height="13" rx="5"/>',
    signs: 'M29.5 33h10',
  },
  meter: {
    colors: [green, blue],
    body: '<path d="M24 3a18 18 0 0 1 18 18v18a5 5 0 0 1-5 5H11a5 5 0 0 1-5-5V21A18 18 0 0 1 24 3z"/>',
    marks: 'M14 20a10.500 10.5 0 0 1 20 0M24 18.5l3-5M15 38h.01M24 38h.01M33 38h.01',
    pane: '<rect x="11" y="22.5" width="26" height="11" rx="4"/>',
    signs: 'M16.5 26.5v3M21.5 26.5v3M26.5 26.5v3M31.5 26.5v3',
  },
  pylon: {
    colors: [blue, teal],
    body: '<path fill-rule="evenodd" d="M21.500 3.500h5L28.600 11H41a2 2 0 0 1 0 4H29.700l1.400 5H44a2 2 0 0 1 0 4H32.200L37 43.500h-4.400L24 35l-8.600 8.500H11L15.800 24H4a2 2 0 0 1 0-4h12.900l1.400-5H7a2 2 0 0 1 0-4h12.400zM19.500 25.500L16 38l8-7.500 8 7.500-3.500-12.500z"/>',
    pane: badge,
    signs: 'M30.500 34.500l3.200 3.200 6-6.400',
  },
} as const satisfies Record<string, EmblemShapes>
