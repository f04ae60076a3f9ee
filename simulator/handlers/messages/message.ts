import { groups } from '@/services/endpoints/groups'
import type { MessageRecord } from '@/services/endpoints/messages.records'
import { failure } from '../../http/answers'
import { serve } from '../../http/routes'
import type { Alarm } from '../../world/alarms'
import { DAY, MINUTE, timeText } from '../../world/clock'
import { type Incident, type Trouble, troubles } from '../../world/incidents'

const { message } = groups['2.0']

const LATELY = 30 * DAY

const deviceMessage = ({ id, incident, device, level, cause, solution, start, end }: Alarm): MessageRecord => ({
  id,
  messageTarget: 1,
  messageType: 1,
  messageLevel: level,
  title: incident.name,
  stationId: device.system.station.id,
  stationName: device.system.station.name,
  deviceCode: device.code,
  deviceName: device.name,
  deviceTemplateCode: device.type,
  status: 1,
  recovered: end !== undefined,
  occurTime: start,
  occurTimeStr: timeText(start),
  createTimeStr: timeText(start),
  ...(end !== undefined && { recoveryTimeStr: timeText(end) }),
  cause,
  solution,
})

const stationMessage = ({ id, trouble, system: { station }, start }: Incident): MessageRecord => ({
  id: `station-${id}`,
  messageTarget: 2,
  messageType: 2,
  messageTitle: station.name,
  stationId: station.id,
  stationName: station.name,
  exceptionType: troubles[trouble].exceptionType,
  occurTime: start,
  occurTimeStr: timeText(start),
})

serve(message.stationMessageList, ({ world, stations }) => {
  const alarms = world.alarms.since(stations, world.clock.now() - LATELY)
  const dataList = alarms.flatMap((alarm) =>
    // The first alarm of an incident is also news of the whole station.
    alarm.id === alarm.incident.id ? [stationMessage(alarm.incident), deviceMessage(alarm)] : [deviceMessage(alarm)],
  )
  return { dataList, total: dataList.length }
})

/** What each trouble makes of a device. */
const become: Record<Trouble, string> = { fault: '故障', offline: '离线', inefficient: '低效', hazard: '异常' }

/** What lasts at a station, or else the latest that was wrong there. */
serve(message.stationMessageDetail, ({ world, station }) => {
  const now = world.clock.now()
  const { name, systems } = station('id')
  const incidents = [...world.incidents.since(now - LATELY)].filter(({ system }) => systems.includes(system))
  const lasting = incidents.filter(({ end }) => end > now)
  return {
    dataList: (lasting.length > 0 ? lasting : incidents.slice(0, 1)).map((incident) => ({
      stationName: name,
      stationMessage: { messageTitle: `${name}电站状态发生异常，请及时关注` },
      exceptionType: troubles[incident.trouble].exceptionType,
      faultPersistentMinutes: Math.floor((Math.min(now, incident.end) - incident.start) / MINUTE),
      deviceMessageList: incident.devices.map((device) => ({
        messageInfo: {
          deviceId: device.id,
          deviceName: device.name,
          messageTitle: incident.name,
          occurTimeStr: timeText(incident.start),
        },
        deviceStatusName: become[incident.trouble],
        extraInfo: { stringNumber: incident.string },
      })),
    })),
  }
})

serve(message.messageDetail, ({ world, stations, text }) => {
  const alarm = world.alarms.find(text('id'), stations)
  if (!alarm) throw failure('A0404', '消息不存在')
  return deviceMessage(alarm)
})

serve(message.latest, ({ world, stations, text, number }) => {
  const since = world.clock.now() - number('recentDays') * DAY
  const wantsRecovered = text('recovered') === 'true'
  const alarms = world.alarms
    .since(stations, since)
    .filter(({ device, end }) => device.code === text('code') && (end !== undefined) === wantsRecovered)
  return { dataList: alarms.map(deviceMessage) }
})
