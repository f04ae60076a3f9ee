import { type EmblemName, emblem } from './kit/emblem'
import { ink } from './kit/palette'
import { type Picture, stack } from './kit/picture'
import { landscape, tone } from './kit/scene'
import { words } from './kit/words'

const WIDTH = 375
const GROUND = '#F1F6FD'

interface Feature {
  sign: EmblemName
  name: string
  text: string
}

const card = ({ sign, name, text }: Feature, index: number): { picture: Picture; y: number } => ({
  y: 112 + index * 108,
  picture: stack(
    {
      width: WIDTH - 32,
      height: 92,
      body: `<rect width="${WIDTH - 32}" height="92" rx="12" fill="#fff"/>
        ${words(92, 42, name, { size: 17 })}${words(92, 65, text, { size: 12.5, color: ink.faint })}`,
    },
    { picture: emblem(sign, 52), x: 22 },
  ),
})

/** A part of the page: its heading and one card for each feature. */
function chapter(heading: string, features: Feature[]): Picture {
  const height = 124 + features.length * 108
  const base: Picture = {
    width: WIDTH,
    height,
    body: `<rect width="${WIDTH}" height="${height}" fill="${GROUND}"/>
      <rect x="16" y="65" width="96" height="9" rx="4.5" fill="${ink.amber}" fill-opacity=".4"/>${words(16, 70, heading, { size: 24 })}`,
  }
  return stack(base, ...features.map(card))
}

/** Ends where the page's back arrow turns dark. */
const cover = landscape({ height: 264, tone: tone.blue, horizon: 196, fade: 60 })
const closing = landscape({ height: 240, tone: tone.azure, horizon: 150, sight: 'field' })

/** The long page behind the banner of the homes, in the order in which it is read. */
export default {
  'content-1': {
    ...cover,
    body: `<rect width="${WIDTH}" height="${cover.height}" fill="${GROUND}"/>${cover.body}${words(20, 124, '让每一度光都有回报', { size: 27, color: ink.white })}${words(20, 152, '电站、储能与用能，一处管理', { size: 14, color: '#DCEBFF' })}`,
  },
  'content-2': chapter('看得见的收益', [
    { sign: 'returns', name: '收益追踪', text: '投资何时回本，每天都有答案' },
    { sign: 'receipt', name: '电费账单', text: '尖峰平谷，每一度电都算清' },
    { sign: 'report', name: '资产报告', text: '每月自动生成，一键查看' },
  ]),
  'content-3': (() => {
    const care = chapter('专业守护电站', [
      { sign: 'analysis', name: '运行分析', text: '低效与故障，及时发现' },
      { sign: 'siren', name: '告警管理', text: '安全隐患，第一时间通知' },
      { sign: 'task', name: '运维任务', text: '派单、处理、验收全程可查' },
    ])
    const end = {
      ...closing,
      body: `${closing.body}${words(28, 92, '绿色能源，随身携带', { size: 22, color: ink.white })}`,
    }
    return stack({ ...care, height: care.height + end.height }, { picture: end, x: 0, y: care.height })
  })(),
}
