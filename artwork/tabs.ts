import { disc, glyph, tinted } from './kit/glyph'
import { ink, ramp } from './kit/palette'

const rest = (name: string) => glyph(name, { size: 24, color: ink.faint })
const chosen = (name: string) => tinted(name, { size: 24 })

export default {
  profit: disc('house-plug', { size: 44, colors: ramp.blue }),
  'qxr-profit': chosen('house-plug'),
  'profit-inactive': rest('house-plug'),
  station: chosen('solar-panel'),
  'station-inactive': rest('solar-panel'),
  service: chosen('layout-grid'),
  'service-inactive': rest('layout-grid'),
  message: chosen('message-circle-more'),
  'message-inactive': rest('message-circle-more'),
  mine: chosen('user-round'),
  'mine-inactive': rest('user-round'),
}
