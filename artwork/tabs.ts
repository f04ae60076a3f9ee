import { tavioMark } from './kit/marks'
import { ink, ramp } from './kit/palette'
import { type Picture, scaled, stack } from './kit/picture'

/** The same drawing as a grey outline and, for the tab that is open, as a filled shape with its details cut out. */
function tab(outline: string, details: string): { open: Picture; closed: Picture } {
  const strokes = 'fill="none" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round"'
  const [from, to] = ramp.blue
  return {
    closed: { width: 24, height: 24, body: `<path d="${outline}${details}" ${strokes} stroke="${ink.faint}"/>` },
    open: {
      width: 24,
      height: 24,
      body: `<defs><linearGradient id="open" gradientUnits="userSpaceOnUse" x1="4" y1="3" x2="20" y2="21"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
        <path d="${outline}" fill="url(#open)" stroke="url(#open)" stroke-width="1.6" stroke-linejoin="round"/>
        <path d="${details}" ${strokes} stroke="#fff"/>`,
    },
  }
}

const home = tab(
  'M4 10.900c0-.9.400-1.700 1.100-2.300l5.100-4.200a2.800 2.800 0 0 1 3.600 0l5.100 4.200c.7.600 1.100 1.400 1.100 2.300v6.600a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3z',
  'M12.900 9.800l-2.700 3.700h3.600l-2.700 3.700',
)
const station = tab(
  'M7 4.500h10a1.600 1.600 0 0 1 1.600 1.200l2 8.300a1.600 1.600 0 0 1-1.600 2H5a1.600 1.600 0 0 1-1.600-2l2-8.300A1.600 1.600 0 0 1 7 4.500zM12 17v2.800M8.500 20h7',
  'M5 10.300h14M12 5v10.500',
)
const service = tab(
  'M5.500 4H9a1.500 1.500 0 0 1 1.500 1.500V9A1.500 1.500 0 0 1 9 10.500H5.500A1.500 1.500 0 0 1 4 9V5.500A1.500 1.500 0 0 1 5.500 4zM5.500 13.500H9a1.500 1.500 0 0 1 1.500 1.500v3.500A1.500 1.500 0 0 1 9 20H5.500A1.500 1.500 0 0 1 4 18.500V15a1.500 1.500 0 0 1 1.500-1.500zM15 13.500h3.500A1.500 1.500 0 0 1 20 15v3.500a1.500 1.500 0 0 1-1.500 1.500H15a1.500 1.500 0 0 1-1.500-1.500V15a1.500 1.500 0 0 1 1.500-1.500zM16.750 3.800a3.450 3.450 0 1 1 0 6.900 3.450 3.450 0 0 1 0-6.900z',
  '',
)
const message = tab(
  'M7 4.500h10a3.500 3.500 0 0 1 3.500 3.500v6.500A3.500 3.500 0 0 1 17 18h-2.300l-2 2.100a1 1 0 0 1-1.400 0l-2-2.100H7a3.500 3.500 0 0 1-3.500-3.500V8A3.500 3.500 0 0 1 7 4.500z',
  'M8.500 10c.7 2.200 2 3.200 3.500 3.200s2.800-1 3.500-3.200',
)
const mine = tab(
  'M12 3.800a4 4 0 1 1 0 8 4 4 0 0 1 0-8zM4.500 18.700c0-2.700 3-4.400 7.500-4.400s7.500 1.700 7.500 4.400c0 .900-.700 1.500-1.600 1.500H6.100c-.9 0-1.600-.600-1.600-1.500z',
  '',
)

/** The open home tab stands alone, larger and without a label. */
const homeOfTavio: Picture = stack(
  {
    width: 44,
    height: 44,
    body: `<defs><linearGradient id="disc" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${ramp.blue[0]}"/><stop offset="1" stop-color="${ramp.blue[1]}"/></linearGradient></defs>
      <circle cx="22" cy="22" r="21" fill="${ink.blue}" fill-opacity=".12"/><circle cx="22" cy="22" r="18" fill="url(#disc)"/>`,
  },
  { picture: scaled(tavioMark(ink.white, ramp.amber[0]), 19), y: 14 },
)

export default {
  profit: homeOfTavio,
  'qxr-profit': home.open,
  'profit-inactive': home.closed,
  station: station.open,
  'station-inactive': station.closed,
  service: service.open,
  'service-inactive': service.closed,
  message: message.open,
  'message-inactive': message.closed,
  mine: mine.open,
  'mine-inactive': mine.closed,
}
