import { type EmblemName, emblem } from '../../artwork/kit/emblem'
import { ink, type Ramp, ramp } from '../../artwork/kit/palette'
import { type Picture, stack } from '../../artwork/kit/picture'
import { landscape, type Tone, tone } from '../../artwork/kit/scene'
import { text } from './text'

const CARD = { width: 319, height: 292 }
/** Where the content of a card begins and ends. */
const LEFT = 20
const RIGHT = CARD.width - 20

const label = (x: number, y: number, words: string, anchor: 'start' | 'middle' | 'end' = 'start') =>
  text(x, y, words, { size: 11.5, color: ink.faint, anchor })
const figure = (x: number, y: number, value: string, unit: string, size = 20) =>
  text(x, y, `${value}<tspan dx="3" font-size="11" font-weight="400" fill="${ink.faint}">${unit}</tspan>`, {
    size,
    color: ink.text,
    bold: true,
    anchor: 'start',
  })
const tag = (y: number, words: string, color: string) =>
  `<rect x="${RIGHT - 52}" y="${y}" width="52" height="22" rx="11" fill="${color}" fill-opacity=".12"/>${text(RIGHT - 26, y + 15.5, words, { size: 11.5, color })}`

/** The power of a day with some clouds, over the hours below it. */
function powerCurve(top: number, [light, deep]: Ramp): string {
  const foot = 262
  const rise = `M${LEFT} ${foot}C70 ${foot - 4} 84 ${top + 40} 116 ${top + 22}S150 ${top + 30} 164 ${top + 6}S206 ${top + 16} 222 ${top + 44}S262 ${foot - 2} ${RIGHT} ${foot}`
  const lines = [0, 1, 2].map((line) => `M${LEFT} ${top + (line * (foot - top)) / 3}H${RIGHT}`).join('')
  return `<defs><linearGradient id="area" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${light}" stop-opacity=".55"/><stop offset="1" stop-color="${light}" stop-opacity=".04"/></linearGradient></defs>
    <path d="${lines}" stroke="#EBEDF0" stroke-dasharray="3 3"/><path d="${rise}z" fill="url(#area)"/><path d="${rise}" fill="none" stroke="${deep}" stroke-width="2.500" stroke-linecap="round"/>
    ${label(LEFT, 280, '06:00')}${label(CARD.width / 2, 280, '12:00', 'middle')}${label(RIGHT, 280, '18:00', 'end')}`
}

function monthBars([light, deep]: Ramp): string {
  const heights = [46, 58, 74, 69, 92, 108]
  return heights
    .map((height, index) => {
      const x = LEFT + 10 + index * 48
      const isLast = index === heights.length - 1
      return `<rect x="${x}" y="${262 - height}" width="20" height="${height}" rx="5" fill="${isLast ? deep : light}" fill-opacity="${isLast ? 1 : 0.45}"/>${label(x + 10, 280, `${index + 1}月`, 'middle')}`
    })
    .join('')
}

type Row = [sign: EmblemName, name: string, note: string, state: string, color: string]

const rows = (entries: Row[]) =>
  stack(
    {
      ...CARD,
      body: entries
        .map(([, name, note, state, color], index) => {
          const y = 84 + index * 68
          const line = index > 0 ? `<path d="M${LEFT} ${y - 8}H${RIGHT}" stroke="#F2F3F5"/>` : ''
          return `${line}${text(68, y + 23, name, { size: 14, color: ink.text, bold: true, anchor: 'start' })}${label(68, y + 42, note)}${tag(y + 16, state, color)}`
        })
        .join(''),
    },
    ...entries.map(([sign], index) => ({ picture: emblem(sign, 36), x: LEFT, y: 92 + index * 68 })),
  ).body

const prices = (entries: [name: string, share: number, money: string, color: string][]) =>
  entries
    .map(([name, share, money, color], index) => {
      const y = 96 + index * 38
      return `<rect x="${LEFT}" y="${y}" width="24" height="24" rx="7" fill="${color}"/>${text(LEFT + 12, y + 17, name, { size: 13, bold: true })}
        <rect x="56" y="${y + 8}" width="170" height="8" rx="4" fill="#F2F3F5"/><rect x="56" y="${y + 8}" width="${170 * share}" height="8" rx="4" fill="${color}"/>
        ${text(RIGHT, y + 17, money, { size: 13, color: ink.text, anchor: 'end' })}`
    })
    .join('')

const ring = (share: number, [light, deep]: Ramp) => {
  const round = 2 * Math.PI * 50
  return `<g transform="translate(84 178)" fill="none" stroke-width="14"><circle r="50" stroke="${light}" stroke-opacity=".3"/><circle r="50" stroke="${deep}" stroke-linecap="round" stroke-dasharray="${round * share} ${round}" transform="rotate(-90)"/></g>
    ${text(84, 182, `${share * 100}%`, { size: 24, color: ink.text, bold: true })}${label(84, 200, '发电达成率', 'middle')}`
}

const apps: [sign: EmblemName, name: string][] = [
  ['station', '我的电站'],
  ['returns', '收益追踪'],
  ['analysis', '运行分析'],
  ['siren', '告警管理'],
  ['task', '运维任务'],
  ['receipt', '电费账单'],
]

const appGrid = stack(
  {
    ...CARD,
    body: apps
      .map(([, name], index) =>
        text(66 + (index % 3) * 94, index < 3 ? 158 : 254, name, { size: 12.5, color: ink.text }),
      )
      .join(''),
  },
  ...apps.map(([sign], index) => ({ picture: emblem(sign, 48), x: 42 + (index % 3) * 94, y: index < 3 ? 88 : 184 })),
).body

interface Poster {
  title: string
  words: string
  ground: Tone
  sight: 'wind' | 'park' | 'grid' | 'field'
  /** The head of the card: what of the app it shows. */
  head: [sign: EmblemName, name: string, note: string]
  content: string
}

const posters: Poster[] = [
  {
    title: '欢迎使用 Tavio',
    words: '电站、储能与用能，一处管理',
    ground: tone.blue,
    sight: 'wind',
    head: ['station', '恒岭厂房光伏', '运行正常'],
    content: `${label(LEFT, 96, '今日发电')}${figure(LEFT, 120, '2,846', 'kWh')}${label(126, 96, '今日收益')}${figure(126, 120, '1,962', '元')}${label(230, 96, '减排')}${figure(230, 120, '2.3', '吨')}${powerCurve(144, ramp.blue)}`,
  },
  {
    title: '收益一目了然',
    words: '日、月、年收益随时查看',
    ground: tone.violet,
    sight: 'park',
    head: ['returns', '收益追踪', '截至今日'],
    content: `${label(LEFT, 96, '本月收益')}${figure(LEFT, 126, '58,320', '元', 28)}${tag(104, '+12%', ink.teal)}${monthBars(ramp.violet)}`,
  },
  {
    title: '运行实时掌握',
    words: '功率与发电量分钟级更新',
    ground: tone.ocean,
    sight: 'field',
    head: ['analysis', '运行分析', '1 分钟前更新'],
    content: `${label(LEFT, 96, '实时功率')}${figure(LEFT, 126, '812.6', 'kW', 28)}${powerCurve(146, ramp.teal)}`,
  },
  {
    title: '告警及时送达',
    words: '故障、离线与隐患第一时间提醒',
    ground: tone.azure,
    sight: 'grid',
    head: ['bell', '告警通知', '3 条新消息'],
    content: rows([
      ['inverter', '逆变器通讯中断', '2 分钟前', '故障', ink.red],
      ['station', '组串电流偏低', '1 小时前', '低效', '#F08A00'],
      ['batteryCluster', '电池温度偏高', '今天 09:24', '隐患', ink.orange],
    ]),
  },
  {
    title: '运维任务闭环',
    words: '派单、处理、验收全程留痕',
    ground: tone.teal,
    sight: 'wind',
    head: ['task', '运维任务', '本周'],
    content: rows([
      ['inverter', '更换逆变器风扇', '王师傅 · 今天', '处理中', ink.blue],
      ['station', '清洗光伏组件', '李师傅 · 明天', '待接收', '#F08A00'],
      ['meter', '校验计量电表', '张师傅 · 周一', '已完成', ink.teal],
    ]),
  },
  {
    title: '账单清晰透明',
    words: '尖峰平谷，每一度电都算清',
    ground: tone.violet,
    sight: 'grid',
    head: ['receipt', '电费账单', '6月'],
    content: `${prices([
      ['尖', 0.32, '6,218 元', ink.red],
      ['峰', 0.86, '18,402 元', ink.orange],
      ['平', 0.64, '11,760 元', ink.blue],
      ['谷', 0.4, '3,150 元', ink.teal],
    ])}${label(LEFT, 272, '合计')}${text(RIGHT, 273, '39,530 元', { size: 18, color: ink.text, bold: true, anchor: 'end' })}`,
  },
  {
    title: '报告自动生成',
    words: '每月资产报告，一键查看',
    ground: tone.azure,
    sight: 'park',
    head: ['report', '资产报告', '6月'],
    content: `${ring(0.96, ramp.blue)}${label(176, 118, '发电量')}${figure(176, 142, '86,420', 'kWh')}${label(176, 174, '收益')}${figure(176, 198, '58,320', '元')}${label(176, 230, '减排')}${figure(176, 254, '71.2', '吨')}`,
  },
  {
    title: '准备好了',
    words: '现在就看看您的电站',
    ground: tone.blue,
    sight: 'field',
    head: ['rocket', '常用应用', '按您的权限开放'],
    content: appGrid,
  },
]

/** A full page; its foot stays free for the app's own buttons. */
function page({ title, words, ground, sight, head: [sign, name, note], content }: Poster): Picture {
  const { width, height } = CARD
  const card: Picture = {
    width,
    height,
    body: `<rect x="6" y="12" width="${width - 12}" height="${height}" rx="18" fill="#0B2A55" fill-opacity=".16"/><rect width="${width}" height="${height}" rx="18" fill="#fff"/>
      ${text(68, 36, name, { size: 15, color: ink.text, bold: true, anchor: 'start' })}${label(68, 54, note)}${content}`,
  }
  const scene = landscape({ height: 812, horizon: 640, tone: ground, sight, panels: false })
  return stack(
    {
      ...scene,
      body: `${scene.body}${text(28, 132, title, { size: 32, bold: true, anchor: 'start' })}${text(28, 166, words, { size: 15, anchor: 'start' })}`,
    },
    { picture: card, x: 28, y: 208 },
    { picture: emblem(sign, 36), x: 28 + LEFT, y: 208 + 20 },
  )
}

/** The pictures of the app's introduction, in their order. */
export const introduction = posters.map((poster) => () => page(poster))
