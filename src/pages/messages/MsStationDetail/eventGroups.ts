import type { DeviceAlarmMessage, DeviceMessageInfo } from '@/services/endpoints/messages.records'

/** The alarms of each event. As the keys of an object, codes that are numbers come first, in rising order. */
export function byEvent(messages: readonly DeviceAlarmMessage[]): [eventCode: string, alarms: DeviceMessageInfo[]][] {
  const groups: Record<string, DeviceMessageInfo[]> = Object.create(null)
  for (const { messageInfo } of messages) {
    if (!messageInfo) continue
    const { eventCode = '' } = messageInfo
    groups[eventCode] ??= []
    groups[eventCode].push(messageInfo)
  }
  return Object.entries(groups)
}
