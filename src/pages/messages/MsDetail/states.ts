import type { MessageRecord } from '@/services/endpoints/messages.records'

interface State {
  word: '发生' | '已恢复'
  time?: string
}

/** What is known of an alarm, the latest first. */
export function statesOf(message: Partial<MessageRecord>): State[] {
  const { status, recovered, occurTimeStr, recoveryTimeStr } = message
  const begun: State = { word: '发生', time: occurTimeStr }
  if (status === undefined || status === null || recovered === undefined || recovered === null) return [begun]
  if (status === 0) return [{ word: '已恢复', time: occurTimeStr }]
  if (status !== 1) return []
  return recovered ? [{ word: '已恢复', time: recoveryTimeStr }, begun] : [begun]
}
