import { type Clock, dateOf, dayAt, HOUR, type Moment, startOf } from './clock'
import { inTurn } from './random'

/** What the platform tells all its users: once a month something new. */
export interface Bulletin {
  id: string
  title: string
  content: string
  sent: Moment
}

const news = [
  ['告警支持批量解除', '在“当前告警”中点“批量解除告警”，勾选多条告警，填写一次备注即可一起解除。'],
  ['收益曲线更清晰', '收益与电量合并展示，点击任意一天即可查看明细。'],
  ['组串诊断上线', '电流偏低的组串会在逆变器详情中标出，并生成预警。'],
  ['运维任务可指定计划时间', '创建任务时可选择计划完成时间，逾期前自动提醒处理人。'],
] as const

const FIRST_YEAR = 2025

/** The newest first. */
export function bulletins(clock: Clock): Bulletin[] {
  const { year, month } = dateOf(clock.today())
  const months = 12 * (year - FIRST_YEAR) + month
  return Array.from({ length: months }, (_, ago) => {
    const number = months - ago
    const [topic, content] = inTurn(news, number)
    const sent = startOf(dayAt(FIRST_YEAR, number, 15)) + 10 * HOUR
    return { id: String(number), title: `平台升级公告|${topic}`, content, sent }
  }).filter(({ sent }) => sent <= clock.now())
}
