import { disc, glyph } from './kit/glyph'
import { ink, ramp } from './kit/palette'
import { type Picture, scaled, stack } from './kit/picture'
import { qrCode } from './kit/qrCode'

const SAMPLE = 'LM110K2024060001'

const line = (y: number, width: number, x = 16) =>
  `<rect x="${x}" y="${y}" width="${width}" height="5" rx="2.5" fill="#DDE3EC"/>`

const figures = (x: number, y: number, text: string) =>
  `<text x="${x}" y="${y}" font-family="Barlow Semi Condensed SemiBold, Barlow Semi Condensed" font-size="11" fill="${ink.text}">${text}</text>`

/** What sticks on a device: some lines about it, and its serial number. */
const label = (body: string): Picture => ({
  width: 240,
  height: 112,
  body: `<rect x=".75" y=".75" width="238.5" height="110.5" rx="8" fill="#fff" stroke="#C9D3E0" stroke-width="1.5"/>
    <rect x="16" y="14" width="52" height="9" rx="4.5" fill="${ink.blue}"/>${body}`,
})

/** A corner at each end says where to point the camera. */
const aim = (x: number, y: number, width: number, height: number) => {
  const [right, bottom] = [x + width, y + height]
  const corners = `M${x} ${y + 10}V${y}H${x + 10}M${right - 10} ${y}H${right}V${y + 10}M${right} ${bottom - 10}V${bottom}H${right - 10}M${x + 10} ${bottom}H${x}V${bottom - 10}`
  return `<path d="${corners}" fill="none" stroke="${ink.red}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`
}

function bars(x: number, y: number, width: number, height: number) {
  const widths = [...SAMPLE].flatMap((letter) => [0, 2, 4].map((bit) => 1 + ((letter.charCodeAt(0) >> bit) & 3) / 2))
  const unit = width / widths.reduce((sum, wide) => sum + wide + 1, 0)
  let left = x
  const drawn = widths.map((wide) => {
    const bar = `M${left.toFixed(2)} ${y}h${(wide * unit).toFixed(2)}v${height}h-${(wide * unit).toFixed(2)}z`
    left += (wide + 1) * unit
    return bar
  })
  return `<path d="${drawn.join('')}"/>`
}

export default {
  add: glyph('plus', { size: 14, color: ink.blue }),
  done: glyph('circle-check', { size: 16, color: ink.teal }),
  missing: glyph('circle-x', { size: 16, color: ink.red }),
  remove: disc('minus', { size: 16, colors: ramp.red }),
  scan: glyph('scan-line', { size: 20, color: ink.blue }),
  'label-qr': stack(
    label(`${line(36, 96)}${line(50, 72)}${line(64, 88)}${figures(16, 92, `S/N ${SAMPLE}`)}${aim(146, 17, 78, 78)}`),
    { picture: scaled(qrCode(SAMPLE), 70), x: 150, y: 21 },
  ),
  'label-bars': label(
    `${line(16, 60, 84)}${line(32, 110)}${bars(28, 52, 184, 30)}${figures(28, 97, 'S/N 24061234500017')}${aim(18, 46, 204, 57)}`,
  ),

  // The scanner
  'scan-line': {
    width: 375,
    height: 46,
    body: `<defs><linearGradient id="beam" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#489BF9" stop-opacity="0"/><stop offset="1" stop-color="#489BF9" stop-opacity=".45"/></linearGradient>
      <linearGradient id="edge"><stop stop-color="#7ADBFF" stop-opacity="0"/><stop offset=".5" stop-color="#DFF4FF"/><stop offset="1" stop-color="#7ADBFF" stop-opacity="0"/></linearGradient></defs>
      <path d="M0 0h375v44H0z" fill="url(#beam)"/><path d="M0 43.500h375v2.500H0z" fill="url(#edge)"/>`,
  },
  'torch-on': glyph('flashlight', { size: 32, color: ink.amber }),
  'torch-off': glyph('flashlight-off', { size: 32, color: ink.white }),
} satisfies Record<string, Picture>
