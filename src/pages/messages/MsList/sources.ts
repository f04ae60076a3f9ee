import { groups } from '@/services/endpoints/groups'
import type { MessageRecord, NotificationRecord } from '@/services/endpoints/messages.records'
import type { PageQuery, PageResult, QueryCondition } from '@/services/endpoints/paging'
import type { Endpoint } from '@/services/endpoints/types'
import { getMoment } from '@/utils/dates'
import { entriesOf } from '@/utils/entriesOf'
import type { PerWorkspace } from '@/workspace/types'

/** A message of a list; the page of a station in "3.0" opens by the notice. */
export type ListedMessage = MessageRecord & { notificationId?: string }

interface MessageSource {
  endpoint: Endpoint<PageResult<MessageRecord> | PageResult<NotificationRecord>>
  /** Otherwise all messages come at once. */
  pagination: boolean
  conditions?: PageQuery['queryConditions']
  read: (row: MessageRecord | NotificationRecord) => ListedMessage
}

const aboutStations: readonly QueryCondition[] = [{ column: 'category', matchType: 'Equals', matchValue: 'alarm' }]

function stationMessage({ notificationId, payload }: NotificationRecord): ListedMessage {
  const { projectId, projectAliasName, occurTime, systemAlarmList } = payload?.alarm ?? {}
  const [first] = entriesOf(systemAlarmList).flatMap(({ deviceAlarmList }) => entriesOf(deviceAlarmList))
  return {
    id: notificationId,
    notificationId: String(notificationId),
    messageTarget: 2,
    messageTitle: projectAliasName,
    stationId: projectId,
    exceptionType: first?.exceptionType,
    occurTime,
    occurTimeStr: getMoment(Number(occurTime), 'YYYY-MM-DD HH:mm:ss'),
  }
}

export const sources: PerWorkspace<MessageSource> = {
  '3.0': {
    endpoint: groups['3.0'].messageV2.stationMessageList,
    pagination: true,
    conditions: aboutStations,
    read: (row) => stationMessage(row as NotificationRecord),
  },
  '2.0': {
    endpoint: groups['2.0'].message.stationMessageList,
    pagination: false,
    read: (row) => row as MessageRecord,
  },
}
