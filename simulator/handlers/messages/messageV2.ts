import { groups } from '@/services/endpoints/groups'
import type { StationAlarmPayload } from '@/services/endpoints/messages.records'
import type { Call } from '../../http/call'
import { answerTo, elsewhere } from '../../http/paging'
import { serve } from '../../http/routes'
import { type Incident, troubles } from '../../world/incidents'

const { messageV2 } = groups['3.0']

function alarmOf({ system, devices, name, trouble, start, end }: Incident, { world }: Call): StationAlarmPayload {
  return {
    projectId: system.station.id,
    projectAliasName: system.station.name,
    occurTime: start,
    durationTp: Math.min(end, world.clock.now()) - start,
    systemAlarmList: [
      {
        deviceAlarmList: devices.map((device) => ({
          notifyName: name,
          exceptionType: troubles[trouble].exceptionType,
          deviceName: device.name,
        })),
      },
    ],
  }
}

serve(messageV2.stationMessageList, (call) => {
  const notices = call.world.notices.of(call.account, call.stations, 'alarm')
  const found = answerTo(notices, call.page, { category: elsewhere })
  return {
    ...found,
    dataList: found.dataList.map(({ id, isUnread, about }) => ({
      notificationId: id,
      unreadFlag: isUnread,
      payload: { alarm: alarmOf(about, call) },
    })),
  }
})
