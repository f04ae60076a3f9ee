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
  'M4 10.9c0-.9.4-1.7 1.1-2.3l5.1-4.2a2.800 2.8 0 0 1 3.6 0l5.1 4.2c.7.6 1.1 1.4 1.1 2.3v6.6a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3z',
  'M12.9 9.8l-2.7 3.7h3.6l-2.7 3.7',
)
const station = tab(
  'M7 4.5h10a1.600 1.6 0 0 1 1.6 1.2l2 8.3a1.600 1.6 0 0 1-1.6 2H5a1.600 1.6 0 0 1-1.6-2l2-8.3A1.600 1.6 0 0 1 7 4.5zM12 17v2.8M8.5 20h7',
  'M5 10.3h14M12 5v10.5',
)
const service = tab(
  'M5.5 4H9a1.500 1.5 0 0 1 1.5 1.5V9A1.500 1.5 0 0 1 9 10.5H5.5A1.500 1.5 0 0 1 4 9V5.5A1.500 1.5 0 0 1 5.5 4zM5.5 13.5H9a1.500 1.5 0 0 1 1.5 1.5v3.5A1.500 1.5 0 0 1 9 20H5.5A1.500 1.5 0 0 1 4 18.5V15a1.500 1.5 0 0 1 1.5-1.5zM15 13.5h3.5A1.500 1.5 0 0 1 20 15v3.5a1.500 1.5 0 0 1-1.5 1.5H15a1.500 1.5 0 0 1-1.5-1.5V15a1.500 1.5 0 0 1 1.5-1.5zM16.75 3.8a3.450 3.45 0 1 1 0 6.9 3.45 3.45 0 0 1 0-6.9z',
  '',
)
const message = tab(
  'M7 4.5h10a3.500 3.5 0 0 1 3.5 3.5v6.5A3.500 3.5 0 0 1 17 18h-2.3l-2 2.1a1 1 0 0 1-1.4 0l-2-2.1H7a3.500 3.5 0 0 1-3.5-3.5V8A3.500 3.5 0 0 1 7 4.5z',
  'M8.5 10c.7 2.2 2 3.2 3.5 3.2s2.8-1 3.5-3.2',
)
const mine = tab(
  'M12 3.8a4 4 0 1 1 0 8 4 4 0 0 1 0-8zM4.5 18.7c0-2.7 3-4.4 7.5-4.4s7.5 1.7 7.5 4.4c0 .9-.7 1.5-1.6 1.5H6.1c-.9 0-1.6-.6-1.6-1.5z',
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
