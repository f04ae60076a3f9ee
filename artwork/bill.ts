import { emblem } from './kit/emblem'
import { ink } from './kit/palette'
import { type Picture, scaled, stack } from './kit/picture'
import { words } from './kit/words'

/** Periods of the day, from the dearest power to the cheapest: a bar that sinks, in the colour of the period. */
function period(level: 1 | 2 | 3 | 4 | 5, color: string): Picture {
  const bars = [1, 2, 3, 4, 5].map((step) => {
    const height = 1.5 + step * 1.7
    return `<rect x="${2.6 + step * 2}" y="${13.6 - height}" width="1.3" height="${height}" rx=".65" fill-opacity="${step <= level ? 1 : 0.35}"/>`
  })
  return {
    width: 18,
    height: 18,
    body: `<rect width="18" height="18" rx="5" fill="${color}"/><g fill="#fff">${bars.join('')}</g>`,
  }
}

const title: Picture = {
  width: 100,
  height: 32,
  body: `<rect y="22" width="62" height="7" rx="3.5" fill="${ink.amber}" fill-opacity=".35"/>${words(0, 23, '月度账单', { size: 24, color: ink.blue, spacing: 1 })}`,
}

export default {
  'price-critical': period(5, ink.red),
  'price-peak': period(4, ink.orange),
  'price-flat': period(3, ink.blue),
  'price-valley': period(2, ink.teal),
  'price-deep': period(1, ink.violet),
  'month-bill-title': title,
  /** Stands out at the upper right corner of the bill's head. */
  'month-bill-banner': stack(
    {
      width: 120,
      height: 100,
      body: `<circle cx="66" cy="48" r="46" fill="${ink.blue}" fill-opacity=".08"/><circle cx="66" cy="48" r="33" fill="${ink.blue}" fill-opacity=".08"/>`,
    },
    { picture: scaled(emblem('receipt'), 64), x: 34, y: 14 },
  ),
}
