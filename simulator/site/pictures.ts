import { renderAsync } from '@resvg/resvg-js'
import { type EmblemName, emblem } from '../../artwork/kit/emblem'
import { disc } from '../../artwork/kit/glyph'
import { type Ramp, ramp } from '../../artwork/kit/palette'
import { type Picture, stack } from '../../artwork/kit/picture'
import { qrCode } from '../../artwork/kit/qrCode'
import { introduction } from './introduction'
import { text } from './text'

const gradient = (id: string, [from, to]: Ramp, turn = 'x2="0" y2="1"') =>
  `<linearGradient id="${id}" ${turn}><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`

/** A coloured ground with the light of a low sun. */
function ground(width: number, height: number, colors: Ramp): Picture {
  const [light, deep] = colors
  const shape = `width="${width}" height="${height}"`
  return {
    width,
    height,
    body: `<defs>${gradient('ground', [deep, light])}
      <radialGradient id="glow" cx=".85" cy=".05" r=".9"><stop stop-color="#fff" stop-opacity=".45"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient></defs>
      <rect ${shape} fill="url(#ground)"/>
      <rect ${shape} fill="url(#glow)"/>`,
  }
}

/** An emblem on a white disc, so that it stands out from any ground. */
const onWhite = (sign: EmblemName, size: number): Picture =>
  stack(
    {
      width: size,
      height: size,
      body: `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="#fff" fill-opacity=".22"/><circle cx="${size / 2}" cy="${size / 2}" r="${size * 0.42}" fill="#fff"/>`,
    },
    { picture: emblem(sign, size * 0.48) },
  )

/** The upper part of a window: an emblem and, if need be, a title. */
function banner(width: number, height: number, sign: EmblemName, colors: Ramp, title = ''): Picture {
  const size = Math.min(width, height) * 0.64
  const y = title ? height * 0.16 : (height - size) / 2
  const picture = stack(ground(width, height, colors), { picture: onWhite(sign, size), y })
  return { ...picture, body: picture.body + text(width / 2, height * 0.8, title, { size: 24, bold: true }) }
}

const surveyWindow = (): Picture => {
  const head = stack(ground(311, 176, ramp.violet), { picture: onWhite('survey', 128), y: 24 })
  const foot = '<path d="M0 176h311v151H0z" fill="#fff"/>'
  return { width: 311, height: 327, body: head.body + foot }
}

const surveyBanner = (): Picture => ({
  width: 343,
  height: 108,
  body: `<defs>${gradient('pale', ['#EAF3FF', '#D5E7FF'], 'x2="1" y2="0"')}</defs><rect width="343" height="108" fill="url(#pale)"/>
    <g transform="translate(262 22)">${emblem('survey', 64).body}</g>`,
})

/** Leads from a home to what the app can do. */
const bannerCard = (width: number, height: number, title: number): Picture => {
  const sign = 54
  const picture = stack(ground(width, height, ramp.blue), {
    picture: onWhite('rocket', sign),
    x: width - sign - 14,
    y: height - sign - 10,
  })
  const line = (y: number, words: string, size: number) => text(16, y, words, { size, bold: true, anchor: 'start' })
  return {
    ...picture,
    body: `${picture.body}${line(2 * title, '认识 Tavio', title)}${line(3.3 * title, '三分钟了解全部功能', title * 0.6)}`,
  }
}

/** The pictures that the platform keeps for the app, by file name. */
const drawings: Record<string, () => Picture> = {
  ...Object.fromEntries(introduction.map((draw, index) => [`introduce_${index + 1}_2023_7`, draw])),
  banner_card_short_2023_7: () => bannerCard(159, 126, 18),
  banner_card_long_2023_7: () => bannerCard(335, 90, 20),
  'new-version': () => banner(280, 400, 'rocket', ramp.blue, '发现新版本'),
  'release-1': () => banner(278, 402, 'analysis', ramp.teal, '曲线更清晰'),
  'release-2': () => banner(278, 402, 'bell', ramp.orange, '告警更及时'),
  'feature-upgrade': () => banner(283, 252, 'rocket', ramp.blue),
  'feature-curves': () => banner(283, 252, 'analysis', ramp.teal),
  'feature-alarms': () => banner(283, 252, 'bell', ramp.orange),
  'feature-tasks': () => banner(283, 252, 'task', ramp.sky),
  'survey-window': surveyWindow,
  'survey-banner': surveyBanner,
  'bank-logo': () => disc('landmark', { size: 64, colors: ramp.red }),
  'tenant-logo': () => disc('sun', { size: 64, colors: ramp.amber }),
}

const known = new Map<string, Promise<Buffer>>()

export const render = ({ width, height, body }: Picture, pixels: number) =>
  renderAsync(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${body}</svg>`, {
    fitTo: { mode: 'width', value: pixels },
  })

/** A picture as PNG, drawn when it is first asked for. */
export function pictureFile(name: string, code: string) {
  const draw = name === 'download' ? () => qrCode(code) : drawings[name]
  if (!draw) return undefined
  const key = `${name} ${name === 'download' ? code : ''}`
  const width = name === 'download' ? 420 : 2 * draw().width
  const file = known.get(key) ?? render(draw(), width).then((image) => image.asPng())
  known.set(key, file)
  return file
}
