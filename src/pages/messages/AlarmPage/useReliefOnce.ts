import { useOnce } from '@/hooks/useOnce'
import type { AlarmDetailRecord, AlarmDetailRecordV2, AlarmRecord } from '@/services/endpoints/messages.records'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'

const isOver = (alarm: AlarmDetailRecord | AlarmDetailRecordV2 = {}) =>
  'recoveredFlag' in alarm ? alarm.recoveredFlag === true : 'status' in alarm && alarm.status !== 1

/** Relieves alarms once. Together they are relieved all or none, so that one of them tells. */
export function useReliefOnce(alarmId?: AlarmRecord['alarmId']) {
  const [, getAlarm] = useRequest(useApi().alarmStatic.show)
  return useOnce(async () => isOver((await getAlarm({ alarmId })).data))
}
