import type { EmblemShapes } from './emblem'
import { ramp } from './palette'

const { blue, sky, teal, green, amber, orange, red, violet, rose, grey } = ramp

/** A coin or badge at the lower right, where most panes sit. */
const badge = '<circle cx="35" cy="34" r="10.5"/>'

const sheetOfPaper = '<path d="M11 4h17.500L39 14.500V38a5 5 0 0 1-5 5H11a5 5 0 0 1-5-5V9a5 5 0 0 1 5-5z"/>'
const solarPanel =
  '<path d="M10.500 8h27a3 3 0 0 1 2.900 2.300l4.600 20.500a3 3 0 0 1-2.900 3.700H5.900A3 3 0 0 1 3 30.800l4.600-20.500A3 3 0 0 1 10.500 8z"/>'

const cloud = (dx: number, dy: number, scale = 1) =>
  `<path transform="translate(${dx} ${dy}) scale(${scale})" d="M10 26a9 9 0 0 1-1.200-17.900A12.500 12.500 0 0 1 32.600 10 8.100 8.100 0 0 1 32 26z"/>`

const tilted = 'transform="rotate(-42 24 24) translate(-1.800 -2.400) scale(1.100)"'

/** Signs for large pictures: hub tiles, home entries, product apps, devices. */
export const emblems = {
  report: {
    colors: [blue, amber],
    body: sheetOfPaper,
    marks: 'M13 14h9M13 21h7',
    pane: '<rect x="22" y="22" width="23" height="23" rx="6.500"/>',
    signs: 'M28.500 38.500v-4M33.500 38.500v-9.500M38.500 38.500V32',
  },
  newUser: {
    colors: [teal, blue],
    body: '<circle cx="21" cy="13" r="9"/><path d="M4 41.500C4 32 11 25.500 21 25.500S38 32 38 41.500c0 1.900-1.300 3-3 3H7c-1.700 0-3-1.100-3-3z"/>',
    pane: badge,
    signs: 'M35 29.500v9M30.500 34h9',
  },
  analysis: {
    colors: [sky, violet],
    body: '<rect x="3" y="6" width="39" height="30" rx="6"/><rect x="13" y="39" width="14" height="4" rx="2"/>',
    marks: 'M9.500 26l6.500-8 6 5 8-10',
    pane: badge,
    signs: 'M29 34h3l2-4 2.800 7.500L38.500 34H41',
  },
  target: {
    colors: [amber, red],
    body: '<path fill-rule="evenodd" d="M21.500 6.500a19 19 0 1 1 0 38 19 19 0 0 1 0-38z"/>',
    marks: 'M21.500 14.500a11 11 0 1 0 11 11',
    pane: '<path d="M31 3.500l1.200 7.300 7.300 1.200-7.500 7.500-6.500-1-1-6.500z" transform="translate(2 0)"/>',
    signs: 'M21.500 25.500l11-11',
  },
  task: {
    colors: [teal, amber],
    body: '<path d="M11 7.500h3.500A4.500 4.500 0 0 1 19 4h4a4.500 4.500 0 0 1 4.500 3.500H31a5 5 0 0 1 5 5V39a5 5 0 0 1-5 5H11a5 5 0 0 1-5-5V12.500a5 5 0 0 1 5-5z"/>',
    marks: 'M17 11h8M13 20h15M13 27h8',
    pane: badge,
    signs: 'M30.500 34.300l3.200 3.200 6-6.500',
  },
  siren: {
    colors: [red, orange],
    body: '<path d="M9.500 38V26a14.500 14.500 0 0 1 29 0v12z"/><path d="M22.500 2.500h3a1 1 0 0 1 1 1v3a1 1 0 0 1-1 1h-3a1 1 0 0 1-1-1v-3a1 1 0 0 1 1-1zM5.300 8.600l2-2a1 1 0 0 1 1.400 0l2 2a1 1 0 0 1 0 1.400l-2 2a1 1 0 0 1-1.400 0l-2-2a1 1 0 0 1 0-1.400zM37.300 8.600l2-2a1 1 0 0 1 1.400 0l2 2a1 1 0 0 1 0 1.400l-2 2a1 1 0 0 1-1.400 0l-2-2a1 1 0 0 1 0-1.400z"/>',
    marks: 'M24 18.500a7.500 7.500 0 0 0-7.500 7.500',
    pane: '<rect x="4" y="33.500" width="40" height="11" rx="5.500"/>',
    signs: 'M13 39h.01M24 39h.01M35 39h.01',
  },
  gauge: {
    colors: [violet, rose],
    body: '<path d="M24 5a21 21 0 0 1 21 21c0 5-1.700 9.500-4.600 13.100A5 5 0 0 1 36.500 41h-25a5 5 0 0 1-3.900-1.900A21 21 0 0 1 24 5z"/>',
    marks: 'M11 26a13 13 0 0 1 13-13M37 26a13 13 0 0 0-2.500-7.700',
    pane: '<circle cx="24" cy="29" r="8"/>',
    signs: 'M24 29l7.500-9.500',
  },
  returns: {
    colors: [rose, amber],
    body: '<rect x="4" y="27" width="10" height="17" rx="3"/><rect x="17" y="18" width="10" height="26" rx="3"/><path d="M36.500 3.600l7.800 8.700c.9 1 .2 2.700-1.200 2.700H40v26a3 3 0 0 1-3 3h-4a3 3 0 0 1-3-3V15h-3.100c-1.400 0-2.100-1.700-1.200-2.700l7.800-8.700a2 2 0 0 1 3 0z"/>',
    pane: '<circle cx="33" cy="34" r="11"/>',
    signs: 'M29 28.500l4 5 4-5M33 33.500v7M29.500 35h7',
  },
  receipt: {
    colors: [blue, amber],
    body: '<path d="M10 3h24a4 4 0 0 1 4 4v35.500c0 1.200-1.400 1.900-2.300 1.100L32.500 41l-4 3.200a2 2 0 0 1-2.500 0L22 41l-4 3.200a2 2 0 0 1-2.500 0l-4-3.200-3.200 2.600c-.9.800-2.300.1-2.300-1.100V7a4 4 0 0 1 4-4z"/>',
    marks: 'M13 12h18M13 19h11M13 26h7',
    pane: badge,
    signs: 'M36.500 28l-5 6.500h7l-5 6.500',
  },
  wallet: {
    colors: [orange, violet],
    body: '<path d="M9 9h27a5 5 0 0 1 5 5v24a6 6 0 0 1-6 6H9a6 6 0 0 1-6-6V15a6 6 0 0 1 6-6z"/><path d="M10 4.500h21a3 3 0 0 1 3 3H7a3 3 0 0 1 3-3z" opacity=".55"/>',
    marks: 'M10 17h17',
    pane: '<path d="M30 21h12a4 4 0 0 1 4 4v8a4 4 0 0 1-4 4H30a8 8 0 0 1 0-16z"/>',
    signs: 'M31 29h.01',
  },
  briefcase: {
    colors: [orange, blue],
    body: '<path fill-rule="evenodd" d="M15 11V9a5 5 0 0 1 5-5h8a5 5 0 0 1 5 5v2h6a5 5 0 0 1 5 5v21a5 5 0 0 1-5 5H9a5 5 0 0 1-5-5V16a5 5 0 0 1 5-5zm4 0h10V9a1 1 0 0 0-1-1h-8a1 1 0 0 0-1 1z"/>',
    marks: 'M10 22h12',
    pane: badge,
    signs: 'M30 37l3.500-4 2.500 2 4-5',
  },
  helmet: {
    colors: [amber, blue],
    body: '<path d="M18 7h12v10.500l2.500-9A18 18 0 0 1 42 25v9H6v-9a18 18 0 0 1 9.500-16.500l2.500 9z"/><path d="M18 6.500a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2V22H18z"/>',
    pane: '<rect x="3" y="30" width="42" height="11" rx="5.500"/>',
    signs: 'M12 35.500h24',
  },
  board: {
    colors: [sky, teal],
    body: '<rect x="4" y="5" width="36" height="36" rx="7"/>',
    marks: 'M13 14v18M22 14v10M31 14v6',
    pane: badge,
    signs: 'M30.500 34.300l3.200 3.200 6-6.500',
  },
  panelCalculator: {
    colors: [blue, green],
    body: solarPanel,
    marks: 'M6.500 21h35M19.500 9.200L17.500 33.300M28.500 9.200L30.500 33.300',
    pane: '<rect x="24" y="20" width="21" height="25" rx="5.500"/>',
    signs: 'M29.500 26.500h10M30 33h.01M34.500 33h.01M39 33h.01M30 38.500h.01M34.500 38.500h.01M39 38.500h.01',
  },
  batteryCalculator: {
    colors: [teal, violet],
    body: '<path d="M13 7h2V6a2 2 0 0 1 2-2h6a2 2 0 0 1 2 2v1h2a6 6 0 0 1 6 6v25a6 6 0 0 1-6 6H13a6 6 0 0 1-6-6V13a6 6 0 0 1 6-6z"/>',
    marks: 'M14 15h12M14 22h6',
    pane: '<rect x="22" y="20" width="22" height="25" rx="5.500"/>',
    signs: 'M30 28.500h6M33 25.500v6M30 38h6',
  },
  station: {
    colors: [amber, blue],
    body: '<circle cx="33" cy="14.500" r="11"/>',
    pane: '<path d="M12 17h24a3 3 0 0 1 2.900 2.300l4.200 18A3 3 0 0 1 40.200 41H7.800a3 3 0 0 1-2.900-3.700l4.200-18A3 3 0 0 1 12 17z"/>',
    signs: 'M8.500 29h31M20 18.200L18.500 39.800M28 18.200L29.500 39.800',
  },
  folderIn: {
    colors: [violet, sky],
    body: '<path d="M8 7h9.500a5 5 0 0 1 3.800 1.800L24 12h14a5 5 0 0 1 5 5v20a5 5 0 0 1-5 5H8a5 5 0 0 1-5-5V12a5 5 0 0 1 5-5z"/>',
    marks: 'M10 20h14',
    pane: badge,
    signs: 'M35 28.500v10M30.700 34.500l4.300 4.300 4.300-4.300',
  },
  rocket: {
    colors: [blue, rose],
    body: '<path d="M42.800 3.700c.9 0 1.500.6 1.500 1.500.3 10.500-3 18.800-9.800 24.300l-.9 9.500a3 3 0 0 1-1.300 2.200l-5 3.300c-1.200.8-2.700.1-3-1.300l-1.500-7.700-10.300-10.300-7.700-1.500c-1.400-.3-2.100-1.800-1.300-3l3.300-5A3 3 0 0 1 9 14.400l9.500-.9C24 6.700 32.300 3.400 42.800 3.700z"/>',
    marks: 'M31.500 13a3.500 3.500 0 1 1 0 7 3.500 3.500 0 0 1 0-7z',
    pane: '<path d="M9.500 29.500a7 7 0 0 1 9 9C16.500 43.500 9 45 4.700 45c-.9 0-1.700-.8-1.700-1.700 0-4.300 1.500-11.800 6.500-13.800z"/>',
    signs: 'M9.500 38.500l4-4',
  },
  brain: {
    colors: [violet, rose],
    body: '<path d="M13 3.500h2.500v4h7v-4h3v4h7v-4H35v4a6 6 0 0 1 6 6h4V16h-4v7h4v3h-4v7h4v2.500h-4a6 6 0 0 1-6 6v4h-2.500v-4h-7v4h-3v-4h-7v4H13v-4a6 6 0 0 1-6-6H3V33h4v-7H3v-3h4v-7H3v-2.500h4a6 6 0 0 1 6-6z" transform="translate(0 -.500)"/>',
    pane: '<rect x="13.500" y="13.500" width="21" height="21" rx="6"/>',
    signs: 'M24 18c.7 4 2 5.300 6 6-4 .7-5.300 2-6 6-.7-4-2-5.300-6-6 4-.7 5.300-2 6-6z',
  },
  ledger: {
    colors: [teal, orange],
    body: '<path d="M12 4h22a5 5 0 0 1 5 5v29a5 5 0 0 1-5 5H12a5 5 0 0 1-5-5v-3H5.500a1.500 1.500 0 0 1 0-3H7v-7H5.500a1.500 1.500 0 0 1 0-3H7v-7H5.500a1.500 1.500 0 0 1 0-3H7V9a5 5 0 0 1 5-5z"/>',
    marks: 'M16 13h14M16 20h8',
    pane: '<path d="M26.500 22H36c1.300 0 2.600.5 3.500 1.500l5.500 5.500a4 4 0 0 1 0 5.700L35.700 44a4 4 0 0 1-5.700 0l-5.500-5.500A5 5 0 0 1 23 35v-9.500a3.500 3.500 0 0 1 3.500-3.500z"/>',
    signs: 'M29 28h.01',
  },
  demand: {
    colors: [sky, blue],
    body: '<path d="M9 5h28a5 5 0 0 1 5 5v26a5 5 0 0 1-5 5H9a5 5 0 0 1-5-5V10a5 5 0 0 1 5-5z"/>',
    marks: 'M11 31c4 0 4.500-16 9-16s4 9 8 9',
    pane: '<path fill-rule="evenodd" d="M32 20a10.500 10.500 0 0 1 8.900 16.100l4 4a2.900 2.900 0 0 1-4.100 4.100l-4-4A10.500 10.500 0 1 1 32 20z"/>',
    signs: 'M33 25.500l-3.500 5h5l-3.500 5',
  },
  archive: {
    colors: [green, teal],
    body: '<path d="M6 16h36v22a5 5 0 0 1-5 5H11a5 5 0 0 1-5-5z"/>',
    marks: 'M19 27h10',
    pane: '<rect x="3" y="6" width="42" height="13" rx="4.500"/>',
    signs: 'M10 12.500h8',
  },
  // Product apps
  assets: {
    colors: [blue, amber],
    body: '<path d="M20.500 8a18.500 18.500 0 1 0 18.500 18.500H24a3.500 3.500 0 0 1-3.500-3.500z"/>',
    marks: 'M11 27a10 10 0 0 0 6 8.600',
    pane: '<path d="M27 3.500A18 18 0 0 1 44.500 21a2 2 0 0 1-2 2H28a3 3 0 0 1-3-3V5.500a2 2 0 0 1 2-2z"/>',
    signs: 'M31 10.500a10.500 10.500 0 0 1 6 6',
  },
  care: {
    colors: [teal, blue],
    body: '<path d="M16.2 8.5Q17.7 7.9 18.1 6.2L18.4 4.9Q18.8 3.3 20.5 3.3L23.5 3.3Q25.2 3.3 25.6 4.9L25.9 6.2Q26.3 7.9 27.8 8.5L28.5 8.8Q30.0 9.4 31.5 8.5L32.6 7.8Q34.0 6.9 35.3 8.1L37.4 10.2Q38.6 11.5 37.7 12.9L37.0 14.0Q36.1 15.5 36.7 17.0L37.0 17.7Q37.6 19.2 39.3 19.6L40.6 19.9Q42.2 20.3 42.2 22.0L42.2 25.0Q42.2 26.7 40.6 27.1L39.3 27.4Q37.6 27.8 37.0 29.3L36.7 30.0Q36.1 31.5 37.0 33.0L37.7 34.1Q38.6 35.5 37.4 36.8L35.3 38.9Q34.0 40.1 32.6 39.2L31.5 38.5Q30.0 37.6 28.5 38.2L27.8 38.5Q26.3 39.1 25.9 40.8L25.6 42.1Q25.2 43.7 23.5 43.7L20.5 43.7Q18.8 43.7 18.4 42.1L18.1 40.8Q17.7 39.1 16.2 38.5L15.5 38.2Q14.0 37.6 12.5 38.5L11.4 39.2Q10.0 40.1 8.7 38.9L6.6 36.8Q5.4 35.5 6.3 34.1L7.0 33.0Q7.9 31.5 7.3 30.0L7.0 29.3Q6.4 27.8 4.7 27.4L3.4 27.1Q1.8 26.7 1.8 25.0L1.8 22.0Q1.8 20.3 3.4 19.9L4.7 19.6Q6.4 19.2 7.0 17.7L7.3 17.0Q7.9 15.5 7.0 14.0L6.3 12.9Q5.4 11.5 6.6 10.2L8.7 8.1Q10.0 6.9 11.4 7.8L12.5 8.5Q14.0 9.4 15.5 8.8z"/>',
    marks: 'M13.500 23.500a8.500 8.500 0 0 1 8.500-8.500',
    pane: badge,
    signs: 'M30.500 34.300l3.200 3.200 6-6.500',
  },
  park: {
    colors: [green, blue],
    body: '<path d="M40.500 4.500c.9 0 1.600.6 1.700 1.500C43.800 24 36 37.500 20.500 37.500 10.500 37.500 5 31 5 23.500 5 11.500 18.500 12 28 9.500c4.500-1.200 8-4.500 12.500-5z"/>',
    marks: 'M4.500 43.500C10 32 17.500 24 28.500 18.500',
    pane: badge,
    signs: 'M36.500 28l-5 6.500h7l-5 6.500',
  },
  bell: {
    colors: [red, amber],
    body: '<path d="M22 3.500a3 3 0 0 1 3 3v.800A13.500 13.500 0 0 1 35.500 20.500v8l3.800 5.200A2.700 2.700 0 0 1 37.100 38H6.900a2.700 2.700 0 0 1-2.200-4.300l3.800-5.200v-8A13.500 13.500 0 0 1 19 7.300v-.800a3 3 0 0 1 3-3z"/><path d="M16.500 40.500h11a5.500 5.500 0 0 1-11 0z"/>',
    marks: 'M14.500 20.500a7.500 7.500 0 0 1 7.500-7.500',
    pane: badge,
    signs: 'M35 29v6M35 39.300h.01',
  },
  // Systems and devices
  pv: {
    colors: [blue, amber],
    body: `${solarPanel}<path d="M22 36.500h4V41h4a1.800 1.800 0 0 1 0 3.600H18a1.800 1.800 0 0 1 0-3.600h4z"/>`,
    marks: 'M6.500 21h35M19.500 9.200L17.500 33.300M28.500 9.200L30.500 33.300',
    pane: '<circle cx="36" cy="35" r="9.500"/>',
    signs: 'M36 32a3 3 0 1 1 0 6 3 3 0 0 1 0-6z',
  },
  battery: {
    colors: [teal, green],
    body: '<path d="M17 7h2V6a2 2 0 0 1 2-2h6a2 2 0 0 1 2 2v1h2a6 6 0 0 1 6 6v25a6 6 0 0 1-6 6H17a6 6 0 0 1-6-6V13a6 6 0 0 1 6-6z"/>',
    marks: 'M18 15h12',
    pane: '<rect x="7" y="23" width="34" height="15" rx="5.500"/>',
    signs: 'M25.500 25.500l-4 5h5l-4 5',
  },
  charger: {
    colors: [amber, blue],
    body: '<path d="M13 4h15a5 5 0 0 1 5 5v31h1.500a2 2 0 0 1 0 4h-28a2 2 0 0 1 0-4H8V9a5 5 0 0 1 5-5z"/>',
    marks: 'M15 12h11M15 18.500h11',
    pane: '<path d="M32 19.500V17a1.500 1.500 0 0 1 3 0v2.500h3V17a1.500 1.500 0 0 1 3 0v2.500h1.500A1.500 1.500 0 0 1 44 21v5.500a7.500 7.500 0 0 1-6 7.300V37a6.500 6.500 0 0 1-13 0 2 2 0 0 1 4 0 2.500 2.500 0 0 0 5 0v-3.500a7.500 7.500 0 0 1-5-7V21a1.500 1.500 0 0 1 1.500-1.500z"/>',
  },
  inverter: {
    colors: [blue, teal],
    body: '<path d="M11 4h26a6 6 0 0 1 6 6v23a6 6 0 0 1-6 6H11a6 6 0 0 1-6-6V10a6 6 0 0 1 6-6z"/><rect x="11" y="38" width="5" height="7" rx="2"/><rect x="21.500" y="38" width="5" height="7" rx="2"/><rect x="32" y="38" width="5" height="7" rx="2"/>',
    marks: 'M12 11h.01M17.500 11h.01M30 11h6',
    pane: '<rect x="10" y="17" width="28" height="16" rx="5"/>',
    signs: 'M15 25c2.500-5.500 6-5.500 9 0s6.500 5.500 9 0',
  },
  converter: {
    colors: [violet, sky],
    body: '<rect x="7" y="4" width="34" height="38" rx="6"/><rect x="11" y="41" width="7" height="4" rx="1.500"/><rect x="30" y="41" width="7" height="4" rx="1.500"/>',
    marks: 'M14 11h20M14 16.500h20',
    pane: '<rect x="12" y="22" width="24" height="15" rx="5"/>',
    signs: 'M17 27.500h13l-2.500-2.300M31 32H18l2.500 2.300',
  },
  batteryCluster: {
    colors: [teal, amber],
    body: '<rect x="6" y="4" width="36" height="11.500" rx="4"/><rect x="6" y="18.200" width="36" height="11.500" rx="4"/><rect x="6" y="32.500" width="36" height="11.500" rx="4"/>',
    marks: 'M12 9.700h.01M17.500 9.700h8M12 24h.01M17.500 24h5M12 38.200h.01M17.500 38.200h4',
    pane: '<circle cx="34" cy="34" r="10.500"/>',
    signs: 'M35.500 28l-5 6.500h7l-5 6.500',
  },
  cabinet: {
    colors: [blue, green],
    body: '<path d="M12 3h24a5 5 0 0 1 5 5v33h.5a1.800 1.800 0 0 1 0 3.600h-35a1.800 1.800 0 0 1 0-3.600H7V8a5 5 0 0 1 5-5z"/>',
    marks: 'M24 8v28M19.500 21v3.500M28.500 21v3.500',
    pane: '<circle cx="35" cy="33" r="10.500"/>',
    signs: 'M30 33.500c1.500-3.300 3.500-3.300 5 0s3.500 3.300 5 0',
  },
  weatherStation: {
    colors: [amber, sky],
    body: '<path d="M17 3a7 7 0 0 1 7 7v16.300a11 11 0 1 1-14 0V10a7 7 0 0 1 7-7z"/>',
    marks: 'M17 12v17',
    pane: '<path d="M33.500 9a9 9 0 0 1 8.700 6.700A6.500 6.500 0 0 1 40 28H27a8 8 0 0 1-1.700-15.800A9 9 0 0 1 33.500 9z"/>',
    signs: 'M27 21h9M31 15.500h4',
  },
  camera: {
    colors: [sky, blue],
    body: '<path d="M8.500 9.200l29.500 7.200a4 4 0 0 1 2.900 4.800l-2 8a4 4 0 0 1-4.800 2.900L21 28.900l-3.300 8.600a4 4 0 0 1-3.700 2.500H8v2a2 2 0 0 1-4 0V31a2 2 0 0 1 4 0v4.500h5l3-7.800-11-2.700a3 3 0 0 1-2.200-3.600L4.900 11.400a3 3 0 0 1 3.600-2.200z"/>',
    marks: 'M11 15.500l9 2.200',
    pane: '<circle cx="36" cy="24" r="9"/>',
    signs: 'M36 21a3 3 0 1 1 0 6 3 3 0 0 1 0-6z',
  },
  collector: {
    colors: [violet, teal],
    body: '<path d="M11 22V8a2 2 0 0 1 4 0v14h18V8a2 2 0 0 1 4 0v14h1a6 6 0 0 1 6 6v9a6 6 0 0 1-6 6H10a6 6 0 0 1-6-6v-9a6 6 0 0 1 6-6z"/>',
    marks: 'M12 32.500h.01M18.500 32.500h.01M19 12.500a7 7 0 0 1 10 0',
    pane: '<rect x="24" y="26.500" width="21" height="13" rx="5"/>',
    signs: 'M29.500 33h10',
  },
  meter: {
    colors: [green, blue],
    body: '<path d="M24 3a18 18 0 0 1 18 18v18a5 5 0 0 1-5 5H11a5 5 0 0 1-5-5V21A18 18 0 0 1 24 3z"/>',
    marks: 'M14 20a10.500 10.500 0 0 1 20 0M24 18.500l3-5M15 38h.01M24 38h.01M33 38h.01',
    pane: '<rect x="11" y="22.500" width="26" height="11" rx="4"/>',
    signs: 'M16.500 26.500v3M21.500 26.500v3M26.500 26.500v3M31.500 26.500v3',
  },
  // Weather, within the middle 42 rows
  sun: {
    colors: [amber, orange],
    body: `<circle cx="24" cy="24" r="11.500"/>${[0, 45, 90, 135, 180, 225, 270, 315]
      .map((turn) => `<rect x="22" y="3.500" width="4" height="6.500" rx="2" transform="rotate(${turn} 24 24)"/>`)
      .join('')}`,
    pane: '<circle cx="24" cy="24" r="7"/>',
  },
  sunAndCloud: {
    colors: [amber, sky],
    body: '<circle cx="31" cy="17" r="12.500"/>',
    pane: cloud(3, 17),
  },
  clouds: {
    colors: [grey, ['#E3E9F1', '#B9C4D3']],
    body: cloud(13, 5, 0.8),
    pane: cloud(1, 15),
  },
  moon: {
    colors: [violet, amber],
    body: '<path d="M22.500 4.500c1.400-.2 2.200 1.300 1.400 2.500a13.500 13.500 0 0 0 18 19.200c1.200-.7 2.700.200 2.400 1.600A20.300 20.300 0 1 1 22.500 4.500z"/>',
    pane: '<path d="M36 5c.9 4.800 2.200 6.100 7 7-4.800.9-6.100 2.200-7 7-.9-4.800-2.200-6.100-7-7 4.800-.9 6.100-2.200 7-7z"/>',
  },
  rain: {
    colors: [sky, blue],
    body: cloud(3.5, 4),
    pane: '<rect x="13" y="26" width="5" height="11" rx="2.500" transform="rotate(20 15 31)"/><rect x="23.500" y="30" width="5" height="14" rx="2.500" transform="rotate(20 26 37)"/><rect x="34" y="26" width="5" height="11" rx="2.500" transform="rotate(20 36 31)"/>',
  },
  snow: {
    colors: [sky, violet],
    body: cloud(3.5, 4),
    pane: '<circle cx="13" cy="34" r="3.600"/><circle cx="24" cy="40" r="3.600"/><circle cx="35" cy="34" r="3.600"/><circle cx="24" cy="30" r="2.600"/>',
  },
  haze: {
    colors: [amber, grey],
    body: '<path d="M24 6a15 15 0 0 1 15 15v2H9v-2A15 15 0 0 1 24 6z"/>',
    pane: '<rect x="3" y="20.500" width="39" height="6" rx="3"/><rect x="11" y="29" width="34" height="6" rx="3"/><rect x="6" y="37.500" width="28" height="6" rx="3"/>',
  },
  dust: {
    colors: [grey, amber],
    body: cloud(3.5, 4),
    pane: '<rect x="4" y="25" width="26" height="5.500" rx="2.750"/><rect x="14" y="33" width="30" height="5.500" rx="2.750"/><circle cx="36.500" cy="27.700" r="2.750"/><circle cx="7.500" cy="35.700" r="2.750"/>',
  },
  tornado: {
    colors: [orange, amber],
    body: '<rect x="4" y="4.500" width="40" height="7" rx="3.500"/><rect x="10" y="20.500" width="26" height="7" rx="3.500"/><rect x="20" y="36.500" width="12" height="7" rx="3.500"/>',
    pane: '<rect x="8" y="12.500" width="33" height="7" rx="3.500"/><rect x="16" y="28.500" width="19" height="7" rx="3.500"/>',
  },
  unknownSky: {
    colors: [grey, grey],
    body: cloud(3.5, 8),
    pane: badge,
    signs: 'M31.700 31.500a3.300 3.300 0 1 1 5 2.800c-1.100.700-1.700 1.200-1.700 2.200M35 39.700h.01',
  },
  // What clean energy saves
  coal: {
    colors: [['#8D99AC', '#4E5A70'], orange],
    body: '<path d="M14.700 14.500l8-6.300a4 4 0 0 1 3.900-.600l9.700 3.900a4 4 0 0 1 2.400 2.700l3.100 12.600a4 4 0 0 1-.500 3.100l-6 9.300a4 4 0 0 1-3 1.800l-19 1.500a4 4 0 0 1-3.500-1.600l-5-6.800a4 4 0 0 1-.7-3.200l2.300-10.600a4 4 0 0 1 1.300-2.200z"/>',
    marks: 'M13 27l7.500-9.500 9 3.500',
    pane: '<path d="M34.500 21.500c.8 4.500 9 7.500 9 14.500a9 9 0 0 1-18 0c0-3.500 1.800-5.500 3.300-7.500.4 1.700 1.200 2.700 2.400 3.200-.4-4 .6-7.700 3.300-10.200z"/>',
    signs: 'M34.500 35.500c1.500 1.300 2 2.500 1.800 4',
  },
  co2: {
    colors: [sky, green],
    body: cloud(3, 6),
    marks: 'M18.500 17.500a4 4 0 1 0 0 6M27 16.500a4 4 0 1 1 0 8 4 4 0 0 1 0-8z',
    pane: badge,
    signs: 'M35 28.500v10M30.700 34.500l4.300 4.300 4.300-4.300',
  },
  tree: {
    colors: [green, teal],
    body: '<path d="M22 3a12 12 0 0 1 11.800 9.800A10.500 10.500 0 0 1 31.500 33H25v9a2.500 2.500 0 0 1-5 0v-9h-7.500a10.500 10.500 0 0 1-2.300-20.200A12 12 0 0 1 22 3z"/>',
    marks: 'M22.500 31V19.500M22.500 26l5-4',
    pane: badge,
    signs: 'M35 29.500v9M30.500 34h9',
  },
  // Figures
  money: {
    colors: [amber, orange],
    body: '<circle cx="21" cy="22" r="18"/>',
    marks: 'M15 14l6 7.500 6-7.500M21 21.500v10.500M15.500 24h11',
    pane: '<circle cx="36" cy="36" r="8.500"/>',
    signs: 'M36 40v-7.500M32.700 35.500l3.300-3.300 3.300 3.300',
  },
  energy: {
    colors: [blue, teal],
    body: '<circle cx="21" cy="22" r="18"/>',
    marks: 'M23.500 12l-7.500 10.500h10l-7.500 10.500',
    pane: '<circle cx="36" cy="36" r="8.500"/>',
    signs: 'M36 40v-7.500M32.700 35.500l3.300-3.300 3.300 3.300',
  },
  // States
  survey: {
    colors: [blue, amber],
    body: '<path d="M11 7.500h3.500A4.500 4.500 0 0 1 19 4h4a4.500 4.500 0 0 1 4.500 3.500H31a5 5 0 0 1 5 5V39a5 5 0 0 1-5 5H11a5 5 0 0 1-5-5V12.500a5 5 0 0 1 5-5z"/>',
    marks: 'M12 19.500l2 2 3.500-4M22 20h8M12 29.500l2 2 3.500-4',
    pane: '<path d="M40.500 17.600l3.900 3.900a2.500 2.500 0 0 1 0 3.500L29 40.400a3 3 0 0 1-1.500.8l-5.300 1.200a1.500 1.500 0 0 1-1.800-1.800l1.200-5.300a3 3 0 0 1 .8-1.500L37 17.600a2.500 2.500 0 0 1 3.500 0z"/>',
    signs: 'M34.500 23.500l4 4',
  },
  openBox: {
    colors: [blue, sky],
    body: '<path d="M24 4.500l16.800 7a2 2 0 0 1 1.200 1.800v21.400a2 2 0 0 1-1.200 1.800L24 43.500 7.200 36.500A2 2 0 0 1 6 34.700V13.300a2 2 0 0 1 1.200-1.800z"/>',
    marks: 'M24 22v19',
    pane: '<path d="M7.700 11.700L24 19l16.300-7.300 4.700 7a1.500 1.500 0 0 1-.700 2.200L29.800 27a2 2 0 0 1-2.400-.8L24 20.500l-3.400 5.700a2 2 0 0 1-2.400.800L3.700 20.900a1.500 1.500 0 0 1-.7-2.200z"/>',
  },
  unplugged: {
    colors: [sky, amber],
    body: `<g ${tilted}><path d="M-1 22.300h7.500a9.500 9.500 0 0 1 9.300-7.300h5A1.700 1.700 0 0 1 22.500 16.700v14.600a1.700 1.700 0 0 1-1.700 1.700h-5a9.500 9.500 0 0 1-9.300-7.300H-1a1.700 1.700 0 0 1 0-3.400z"/><rect x="21" y="18" width="6.500" height="3.400" rx="1.700"/><rect x="21" y="26.500" width="6.500" height="3.400" rx="1.700"/></g>`,
    pane: `<path ${tilted} d="M32.200 15h5a9.500 9.500 0 0 1 9.300 7.300H49a1.700 1.700 0 0 1 0 3.400h-2.500A9.500 9.500 0 0 1 37.200 33h-5a1.700 1.700 0 0 1-1.700-1.700V16.700a1.700 1.700 0 0 1 1.700-1.700z"/>`,
    signs: '',
  },
  cloudOff: {
    colors: [sky, orange],
    body: cloud(3, 7),
    marks: 'M11 24h9',
    pane: badge,
    signs: 'M31.500 30.500l7 7M38.500 30.500l-7 7',
  },
  search: {
    colors: [sky, blue],
    body: sheetOfPaper,
    marks: 'M13 14h9M13 21h6',
    pane: '<path fill-rule="evenodd" d="M31 19a11 11 0 0 1 9.400 16.700l4.300 4.300a3 3 0 0 1-4.300 4.300l-4.200-4.200A11 11 0 1 1 31 19z"/>',
    signs: 'M28 27l6 6M34 27l-6 6',
  },
  locked: {
    colors: [blue, amber],
    body: '<path d="M22.900 3.300a3 3 0 0 1 2.200 0l14 5A3 3 0 0 1 41 11v12c0 10.500-7 17.500-16.200 21.200a2.500 2.500 0 0 1-1.700 0C14 40.500 7 33.500 7 23V11a3 3 0 0 1 1.900-2.700z"/>',
    marks: 'M14 22v-7l6-2.200',
    pane: '<path d="M26 27v-2.500a7 7 0 0 1 14 0V27a4 4 0 0 1 4 4v9a4 4 0 0 1-4 4H26a4 4 0 0 1-4-4v-9a4 4 0 0 1 4-4zm3.500 0h7v-2.500a3.500 3.500 0 0 0-7 0z"/>',
    signs: 'M33 34v3.500',
  },
  findPerson: {
    colors: [sky, blue],
    body: '<circle cx="19" cy="13" r="9"/><path d="M3 41.500C3 32 9.500 25.500 19 25.500S35 32 35 41.500c0 1.900-1.300 3-3 3H6c-1.700 0-3-1.100-3-3z"/>',
    pane: '<path fill-rule="evenodd" d="M33 22a10 10 0 0 1 8.500 15.200l3.400 3.400a2.800 2.800 0 0 1-4 4l-3.500-3.400A10 10 0 1 1 33 22z"/>',
    signs: 'M29.500 32h7',
  },
  crane: {
    colors: [amber, blue],
    body: '<path d="M13 4.500a2 2 0 0 1 3.600-1.200L22 10h21a2 2 0 0 1 0 4H20.500v25.500H24a2.300 2.300 0 0 1 0 4.600H8a2.300 2.300 0 0 1 0-4.600h3.500V14H5a2 2 0 0 1 0-4h6.500z"/>',
    marks: 'M14.500 20l3 4-3 4 3 4M37 15v6',
    pane: '<rect x="25" y="22" width="20" height="15" rx="4.500"/>',
    signs: 'M31 29.500h8M35 25.500v8',
  },
  certified: {
    colors: [amber, orange],
    body: '<path d="M24 2.500l5.900 3.800 7-.1 2.900 6.400 5.900 3.700-1 7 1 7-5.900 3.700-2.900 6.400-7-.1L24 44.500l-5.900-4.200-7 .1-2.900-6.400-5.900-3.700 1-7-1-7 5.900-3.700 2.900-6.400 7 .1z"/>',
    signs: 'M16 24l5.500 5.500L32 18.500',
  },
} as const satisfies Record<string, EmblemShapes>
