import { disc } from './kit/glyph'
import { ramp } from './kit/palette'
import { stack } from './kit/picture'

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

export default {
  normal: status('check', ramp.teal),
  risk: status('shield-exclamation-point', ramp.red),
  failure: status('zap-off', ramp.red),
  inefficient: status('trending-down', ramp.orange),
  comm: status('wifi-off', ramp.grey),
  navigation: stack(streets, { picture: disc('navigation', { size: 30, colors: ramp.blue }), x: 297, y: 16 }),
}
