import { groups } from '@/services/endpoints/groups'
import type { MessageRecord } from '@/services/endpoints/messages.records'
import { failure } from '../../http/answers'
import { serve } from '../../http/routes'
import type { Alarm } from '../../world/alarms'
import { DAY, timeText } from '../../world/clock'
import { type Incident, troubles } from '../../world/incidents'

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
