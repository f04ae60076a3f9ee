import type { EarlyWarningRecord } from '@/services/endpoints/messages.records'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { timeText } from '../../world/clock'
import type { Warning } from '../../world/warnings'

/** An early warning with all that its page tells. It stays inefficient until it is over, or somebody is to see to it. */
export function warningRecord(warning: Warning, { world, account }: Call) {
  const { id, incident, start, end, performanceRatio, lost } = warning
  // In "2.0" a warning belongs to a station, in "3.0" to one of its systems.
  const place = account.workspace === '2.0' ? incident.system.station : incident.system
  const ended = end === undefined ? undefined : timeText(end)
  const open = world.tasks.isTaken(incident) ? 50 : 0
  return {
    warningId: id,
    stationId: place.id,
    stationName: place.name,
    warningTypeName: incident.name,
    occurTime: timeText(start),
    stopTime: ended,
    status: ended ? 100 : open,
    performanceRatio: round(performanceRatio, 4),
    eventOccurDate: timeText(start),
    eventRealStopDate: ended,
    energyLostList: [
      { typeDescription: '灰尘遮挡损失', lossValue: round(lost.dust) },
      { typeDescription: '组串掉串损失', lossValue: round(lost.strings) },
    ],
  } satisfies EarlyWarningRecord
}
