import { type Day, HOUR, type Moment, startOf } from './clock'
import type { Account } from './people'
import { inTurn } from './random'
import type { Station } from './stations'
import type { Colleague } from './tasks'

/** An older kind of task: kept apart from the maintenance tasks, and only looked at. */
export interface Todo {
  id: string
  taskType: string
  importanceLevel: number
  isDone: boolean
  initiator: Account
  processor: Account
  created: Moment
  station: Station
  remark: string
}

const kinds = [
  ['alarm', 40, '逆变器绝缘阻抗低，请尽快排查'],
  ['warning', 30, '发电效率低于同区域电站，请分析原因'],
  ['device_clean', 10, '组件积灰较多，请安排清洗'],
  ['regular_check', 10, '请完成本季度巡检'],
  ['device_replace', 20, '请更换故障的数据采集器'],
  ['troubleshooting', 30, '并网柜跳闸，请到现场检查'],
  ['other', 10, '请配合业主的消防检查'],
] as const

/** Days from one to the next. */
const EVERY = 2

/** The todos that a user sees, sent by him or to him: one of each kind is open and one done. */
export function todosOf(account: Account, stations: readonly Station[], staff: readonly Colleague[], today: Day) {
  if (stations.length === 0) return []
  const others = staff.map((colleague) => colleague.account).filter(({ id }) => id !== account.id)
  return Array.from({ length: 2 * kinds.length }, (_, index): Todo => {
    // A todo keeps its number, and with it all that it tells, while it grows older.
    const number = Math.floor(today / EVERY) - index
    const [taskType, importanceLevel, remark] = inTurn(kinds, number)
    const other = inTurn(others, number)
    const [initiator, processor] = number % 3 ? [other, account] : [account, other]
    return {
      id: `2${account.id}${number}`,
      taskType,
      importanceLevel,
      isDone: index >= kinds.length,
      initiator,
      processor,
      created: startOf(EVERY * number) + 9 * HOUR,
      station: inTurn(stations, 3 * number),
      remark,
    }
  })
}
