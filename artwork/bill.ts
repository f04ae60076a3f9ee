import { type EmblemName, emblem } from './kit/emblem'
import { ink } from './kit/palette'
import { type Picture, scaled, stack } from './kit/picture'
import { priceLevel } from './kit/priceLevel'
import { words } from './kit/words'

/** The title of a page that shows one bill. */
const title = (text: string, width: number): Picture => ({
  width,
  height: 32,
  body: `<rect y="22" width="${0.62 * width}" height="7" rx="3.5" fill="${ink.amber}" fill-opacity=".35"/>${words(0, 23, text, { size: 24, color: ink.blue, spacing: 1 })}`,
})

/** Stands out at the upper right corner of the bill's head. */
const banner = (name: EmblemName) =>
  stack(
    {
      width: 120,
      height: 100,
      body: `<circle cx="66" cy="48" r="46" fill="${ink.blue}" fill-opacity=".08"/><circle cx="66" cy="48" r="33" fill="${ink.blue}" fill-opacity=".08"/>`,
    },
    { picture: scaled(emblem(name), 64), x: 34, y: 14 },
  )

export default {
  'price-critical': priceLevel(5, ink.red),
  'price-peak': priceLevel(4, ink.orange),
  'price-flat': priceLevel(3, ink.blue),
  'price-valley': priceLevel(2, ink.teal),
  'price-deep': priceLevel(1, ink.violet),
  'month-bill-title': title('月度账单', 100),
  'month-bill-banner': banner('receipt'),
  'icon-bill-pv': emblem('pv', 20),
  'icon-bill-ess': emblem('battery', 20),
  'statement-title': title('结算单', 76),
  'statement-banner': banner('wallet'),
}
