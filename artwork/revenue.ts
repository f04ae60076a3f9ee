import { glyph, tinted } from './kit/glyph'
import { ink } from './kit/palette'

const sign = (name: string, color: string) => tinted(name, { size: 20, color })

/** Energy in the colours of a day's rings, then the earnings that come of it. */
export default {
  'use-self-rate-today': sign('circle-percent', '#499CFA'),
  'use-self-today': sign('house-plug', '#F0B400'),
  'grid-today': sign('utility-pole', '#FF3A3E'),
  'use-self-total': sign('hand-coins', ink.blue),
  'grid-income-total': sign('coins', ink.violet),
  'carbon-total': sign('leaf', ink.teal),
  /** Leads from one split of a total to the other. */
  swap: glyph('arrow-left-right', { size: 10, color: ink.soft }),
}
