import { useRef } from 'react'
import { useOnce } from '@/hooks/useOnce'
import type { AlarmDetailRecord, AlarmDetailRecordV2, AlarmRecord } from '@/services/endpoints/messages.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { isUnanswered } from '@/utils/failures'

type AlarmId = AlarmRecord['alarmId']

const isOver = (alarm: AlarmDetailRecord | AlarmDetailRecordV2) =>
  ('recoveredFlag' in alarm && alarm.recoveredFlag === true) ||
  ('status' in alarm && (alarm.status === 0 || alarm.status === -1))

/**
 * Relieves alarms once. The platform relieves all or none, and refuses when one of them has ended by itself: `onEnd` is
 * told which are over, after a success all.
 */
export function useRelief(alarmIds: readonly AlarmId[], onEnd: (over: readonly AlarmId[]) => void) {
  const [, getAlarm] = useRequest(useApi().alarmStatic.show)
  const findOver = async (ids: readonly AlarmId[]) => {
    const alarms = await Promise.all(ids.map((alarmId) => getAlarm({ alarmId })))
    return ids.filter((_, index) => isOver(alarms[index]?.data ?? {}))
  }
  // Whoever turns away meanwhile chooses others.
  const sent = useRef(alarmIds)
  const relieveOnce = useOnce(async () => (await findOver(sent.current)).length === sent.current.length)

  return async (relieve: () => Promise<unknown>) => {
    sent.current = alarmIds
    try {
      await relieveOnce(relieve)
    } catch (reason) {
      // Where nobody knows which alarms last, such as one that the platform has no longer, the list may.
      if (!isUnanswered(reason)) void findOver(alarmIds).then(onEnd, () => onEnd([]))
      throw reason
    }
    onEnd(alarmIds)
  }
}
