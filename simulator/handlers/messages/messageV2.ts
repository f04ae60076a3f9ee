import { groups } from '@/services/endpoints/groups'
import { codes, failure } from '../../http/answers'
import { serve } from '../../http/routes'
import { timeText } from '../../world/clock'
import { troubles } from '../../world/incidents'
import { noticePage } from './noticePage'

const { messageV2 } = groups['3.0']

serve(
  messageV2.stationMessageList,
  noticePage({
    category: 'alarm',
    columns: {
      keyword: ({ about }) => about.system.station.name,
      influences: ({ about }) => troubles[about.trouble].influence,
    },
    payload: ({ about: { system, devices, name, trouble, start, end } }, { world }) => ({
      alarm: {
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
      },
    }),
  }),
)

serve(messageV2.stationMessageDetail, ({ world, account, stations, text }) => {
  const notice = world.notices.of(account, stations, 'alarm').find(({ id }) => id === text('id'))
  if (!notice) throw failure(codes.refused, '通知不存在')
  const { id: eventCode, name: title, system, trouble } = notice.about
  const alarms = world.alarms.of(notice.about)
  return {
    dataList: [
      {
        stationName: system.station.name,
        deviceMessageList: alarms.map(({ device, start, end, cause, solution }) => ({
          messageInfo: {
            eventCode,
            title,
            deviceId: device.id,
            deviceName: device.name,
            deviceTemplateCode: device.type,
            exceptionType: troubles[trouble].exceptionType,
            occurTimeStr: timeText(start),
            durationMills: (end ?? world.clock.now()) - start,
            cause,
            solution,
          },
        })),
      },
    ],
  }
})
