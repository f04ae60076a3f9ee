import { groups } from '@/services/endpoints/groups'
import { serve } from '../../http/routes'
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
