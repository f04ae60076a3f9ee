import { emblem } from './kit/emblem'
import { disc } from './kit/glyph'
import { ink, ramp } from './kit/palette'
import { stack } from './kit/picture'
import { words } from './kit/words'

const status = (name: string, colors: (typeof ramp)[keyof typeof ramp]) => disc(name, { size: 24, colors })

/** A piece of a map, for an address to stand on. */
const streets = {
  width: 343,
  height: 62,
  body: `<defs><linearGradient id="fade"><stop offset=".45" stop-color="#fff" stop-opacity="0"/><stop offset=".8" stop-color="#fff"/></linearGradient>
      <mask id="right"><rect width="343" height="62" fill="url(#fade)"/></mask></defs>
    <rect width="343" height="62" rx="4" fill="#FAFAFA"/>
    <g mask="url(#right)" fill="none">
      <path d="M150 70C210 20 250 60 350 8" stroke="#D3E7FA" stroke-width="12"/>
      <path d="M140 16 350 30M150 50 350 58M190-5 205 70M245-5 262 70M300-5 318 70" stroke="#E6EAEF" stroke-width="3"/>
    </g>`,
}

/** Leads to the bill of last month. */
const monthBill = stack(
  {
    width: 314,
    height: 65,
    body: `<defs><linearGradient id="ground" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#E3F1FF"/><stop offset="1" stop-color="#C6E1FF"/></linearGradient></defs>
      <rect width="314" height="65" rx="6" fill="url(#ground)"/>
      <g fill="#fff" fill-opacity=".35"><circle cx="262" cy="32" r="46"/><circle cx="262" cy="32" r="32"/></g>
      ${words(16, 40, '月度账单', { size: 20, color: ink.blue, spacing: 1 })}`,
  },
  { picture: disc('chevron-right', { size: 16, colors: ramp.blue, share: 0.7 }), x: 110, y: 25 },
  { picture: emblem('receipt', 50), x: 237, y: 8 },
)

export default {
  'month-bill': monthBill,
  normal: status('check', ramp.teal),
  risk: status('shield-exclamation-point', ramp.red),
  failure: status('zap-off', ramp.red),
  inefficient: status('trending-down', ramp.orange),
  comm: status('wifi-off', ramp.grey),
  navigation: stack(streets, { picture: disc('navigation', { size: 30, colors: ramp.blue }), x: 297, y: 16 }),
}
