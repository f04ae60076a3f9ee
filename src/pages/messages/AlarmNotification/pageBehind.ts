import type { PerWorkspace, Workspace } from '@/workspace/types'
import type { AlarmNotificationParams } from './AlarmNotification'

/** The page of a station's alarm in "3.0" wants a notice, which no notification names. */
const opensStations: PerWorkspace<boolean> = { '3.0': false, '2.0': true }

/** What a tapped notification opens over the list. */
export function pageBehind({ activeTab = 'alarm', alarmId, stationId }: AlarmNotificationParams, workspace: Workspace) {
  if (activeTab === 'deviceAlarm') return alarmId ? ({ route: 'AlarmDetail', params: { alarmId } } as const) : undefined
  return stationId && opensStations[workspace]
    ? ({ route: 'MsStationDetail', params: { stationId: String(stationId) } } as const)
    : undefined
}
