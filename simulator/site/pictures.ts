import { renderAsync } from '@resvg/resvg-js'
import { toQR } from 'toqr'
import { type EmblemName, emblem } from '../../artwork/kit/emblem'
import { disc } from '../../artwork/kit/glyph'
import { type Ramp, ramp } from '../../artwork/kit/palette'
import { type Picture, scaled, stack } from '../../artwork/kit/picture'

const FONTS = 'PingFang SC, Noto Sans CJK SC, Noto Sans SC, Microsoft YaHei, sans-serif'

interface TextStyle {
  size: number
  color?: string
  bold?: boolean
  anchor?: 'start' | 'middle'
}

const text = (x: number, y: number, words: string, { size, color = '#fff', bold, anchor = 'middle' }: TextStyle) =>
  `<text x="${x}" y="${y}" font-family="${FONTS}" font-size="${size}" font-weight="${bold ? 700 : 400}" fill="${color}" text-anchor="${anchor}">${words}</text>`

const gradient = (id: string, [from, to]: Ramp, turn = 'x2="0" y2="1"') =>
  `<linearGradient id="${id}" ${turn}><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`

/** A coloured ground with the light of a low sun. Its upper corners are those of the window that it tops. */
function ground(width: number, height: number, colors: Ramp, radius = 0): Picture {
  const [light, deep] = colors
  const shape = `width="${width}" height="${height + radius}" rx="${radius}"`
  return {
    width,
    height,
    body: `<defs>${gradient('ground', [deep, light])}
      <radialGradient id="glow" cx=".85" cy=".05" r=".9"><stop stop-color="#fff" stop-opacity=".45"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient></defs>
      <rect ${shape} fill="url(#ground)"/>
      <rect ${shape} fill="url(#glow)"/>`,
  }
}

/** What a small sample of a screen shows. */
type Sample = 'bars' | 'line' | 'list' | 'ring'

const samples: Record<Sample, (colors: Ramp) => string> = {
  bars: ([from, to]) =>
    [52, 76, 64, 98, 84, 112, 92]
      .map((high, index) => {
        const x = 24 + index * 31
        return `<rect x="${x}" y="${190 - high}" width="12" height="${high}" rx="3" fill="${index === 5 ? to : from}"/>`
      })
      .join(''),
  line: ([from, to]) =>
    `<path d="M20 188C52 184 62 120 92 112s34 34 62 8S198 76 232 70V190H20z" fill="${from}" fill-opacity=".3"/>
     <path d="M20 188C52 184 62 120 92 112s34 34 62 8S198 76 232 70" fill="none" stroke="${to}" stroke-width="3" stroke-linecap="round"/>`,
  list: ([from, to]) =>
    [78, 118, 158]
      .map(
        (y, index) =>
          `<circle cx="34" cy="${y + 10}" r="10" fill="${index === 0 ? to : from}"/><rect x="56" y="${y}" width="${120 - index * 18}" height="8" rx="4" fill="#c9d3e0"/><rect x="56" y="${y + 14}" width="${168 - index * 24}" height="6" rx="3" fill="#e6ebf2"/>`,
      )
      .join(''),
  ring: ([from, to]) =>
    `<g fill="none" stroke-width="18" transform="rotate(-90 126 130)"><circle cx="126" cy="130" r="50" stroke="${from}" stroke-opacity=".35"/><circle cx="126" cy="130" r="50" stroke="${to}" stroke-linecap="round" stroke-dasharray="236 400"/></g>${text(126, 138, '75%', { size: 24, color: to, bold: true })}`,
}

const sampleCard = (sample: Sample, colors: Ramp): Picture => ({
  width: 256,
  height: 214,
  body: `<rect x="4" y="8" width="248" height="206" rx="18" fill="#0b2a55" fill-opacity=".16"/><rect width="256" height="210" rx="18" fill="#fff"/>
    <rect x="20" y="22" width="88" height="10" rx="5" fill="#22324a"/><rect x="20" y="40" width="56" height="7" rx="3.500" fill="#c9d3e0"/>${samples[sample](colors)}`,
})

interface Poster {
  title: string
  words: string
  sign: EmblemName
  sample: Sample
  colors: Ramp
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

/** A full page of the introduction; its foot stays free for the app's own buttons. */
function introduction({ title, words, sign, sample, colors }: Poster): Picture {
  const page = stack(
    ground(375, 812, colors),
    { picture: onWhite(sign, 96), y: 88 },
    { picture: scaled(sampleCard(sample, colors), 311), y: 330 },
  )
  return {
    ...page,
    body: `${page.body}${text(187, 232, title, { size: 30, bold: true })}${text(187, 268, words, { size: 15 })}`,
  }
}

/** The upper part of a window: an emblem and, if need be, a title. */
function banner(width: number, height: number, sign: EmblemName, colors: Ramp, title = ''): Picture {
  const size = Math.min(width, height) * 0.64
  const y = title ? height * 0.16 : (height - size) / 2
  const picture = stack(ground(width, height, colors, 12), { picture: onWhite(sign, size), y })
  return { ...picture, body: picture.body + text(width / 2, height * 0.8, title, { size: 24, bold: true }) }
}

const posters: Poster[] = [
  { title: '欢迎使用 Tavio', words: '电站、储能与用能，一处管理', sign: 'station', sample: 'line', colors: ramp.blue },
  { title: '收益一目了然', words: '日、月、年收益随时查看', sign: 'returns', sample: 'bars', colors: ramp.violet },
  { title: '运行实时掌握', words: '功率与发电量分钟级更新', sign: 'analysis', sample: 'line', colors: ramp.teal },
  {
    title: '告警及时送达',
    words: '故障、离线与隐患第一时间提醒',
    sign: 'bell',
    sample: 'list',
    colors: ramp.orange,
  },
  {
    title: '运维任务闭环',
    words: '派单、处理、验收全程留痕',
    sign: 'task',
    sample: 'list',
    colors: ramp.sky,
  },
  { title: '账单清晰透明', words: '尖峰平谷，每一度电都算清', sign: 'receipt', sample: 'bars', colors: ramp.rose },
  { title: '报告自动生成', words: '每月资产报告，一键查看', sign: 'report', sample: 'ring', colors: ramp.green },
  { title: '准备好了', words: '现在就看看您的电站', sign: 'rocket', sample: 'ring', colors: ramp.blue },
]

const surveyWindow = (): Picture => {
  const head = stack(ground(311, 132, ramp.violet, 16), { picture: onWhite('survey', 100), y: 18 })
  const foot = '<path d="M0 132h311v179a16 16 0 0 1-16 16H16a16 16 0 0 1-16-16z" fill="#fff"/>'
  return { width: 311, height: 327, body: head.body + foot }
}

const surveyBanner = (): Picture => ({
  width: 343,
  height: 108,
  body: `<defs>${gradient('pale', ['#EAF3FF', '#D5E7FF'], 'x2="1" y2="0"')}</defs><rect width="343" height="108" fill="url(#pale)"/>
    <g transform="translate(262 22)">${emblem('survey', 64).body}</g>`,
})

/** The pictures that the platform keeps for the app, by file name. */
const drawings: Record<string, () => Picture> = {
  ...Object.fromEntries(posters.map((poster, index) => [`introduce_${index + 1}_2023_7`, () => introduction(poster)])),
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

/** A code that phones read, such as the address of a page. */
export function codeOf(content: string): Picture {
  const cells = toQR(content)
  const side = Math.sqrt(cells.length)
  const squares = Array.from(cells, (dark, index) =>
    dark ? `M${2 + (index % side)} ${2 + Math.floor(index / side)}h1v1h-1z` : '',
  )
  const size = side + 4
  return {
    width: size,
    height: size,
    body: `<rect width="${size}" height="${size}" fill="#fff"/><path d="${squares.join('')}"/>`,
  }
}

const known = new Map<string, Promise<Buffer>>()

const render = async ({ width, height, body }: Picture, pixels: number) => {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${body}</svg>`
  const image = await renderAsync(svg, { fitTo: { mode: 'width', value: pixels } })
  return image.asPng()
}

/** A picture as PNG, drawn when it is first asked for. */
export function pictureFile(name: string, code: string) {
  const draw = name === 'download' ? () => codeOf(code) : drawings[name]
  if (!draw) return undefined
  const key = `${name} ${name === 'download' ? code : ''}`
  const file = known.get(key) ?? render(draw(), name === 'download' ? 420 : 2 * draw().width)
  known.set(key, file)
  return file
}
