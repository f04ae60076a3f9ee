import dayjs from 'dayjs'
import { system } from '@/platform/system'

interface PushParams {
  id?: string | number
  messageTarget?: number
  /** Milliseconds since 1970. */
  occurTime?: number | string
  stationId?: string | number
}

/** Where a tapped notification leads: to a screen, or to a task whose state decides on the screen. */
export type PushTarget = { route: keyof ReactNavigation.RootParamList; params: object } | { taskId: string | number }

/** Android hands the record over as JSON text, iOS as it is. */
function readParams(params: unknown): PushParams | undefined {
  try {
    const record = system() === 'android' ? JSON.parse(String(params)) : params
    return record && typeof record === 'object' ? record : undefined
  } catch (error) {
    console.warn('A notification cannot be read:', error)
    return undefined
  }
}

export function targetOf({ pageKey, params }: Record<string, unknown>): PushTarget | undefined {
  const record = readParams(params)
  if (!record) return undefined
  const { id, messageTarget, occurTime, stationId } = record
  // An alarm is found by its month at the station, wherever the phone is.
  const occurred = dayjs(Number(occurTime ?? Number.NaN)).add(8, 'hours')
  const month = occurred.isValid() && occurred.toISOString().slice(0, 7).replace('-', '')
  switch (pageKey) {
    case 'ewMessage':
      return id ? { route: 'EarlyWarningDetail', params: { alarmId: id } } : undefined
    case 'todoMessage':
      return id ? { taskId: id } : undefined
    case 'versionMessage':
      return { route: 'SystemMessageList', params: { id } }
    case 'warningMessage':
    case 'statusMessage':
      return {
        route: 'AlarmNotification',
        params: {
          activeTab: messageTarget === 1 ? 'deviceAlarm' : 'alarm',
          // Without one the list of all opens, whatever was tapped before.
          alarmId: id && month ? `${id}-${month}` : undefined,
          stationId,
        },
      }
    default:
      return undefined
  }
}
