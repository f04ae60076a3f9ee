import { groups } from '@/services/endpoints/groups'
import { influencesMap } from '@/utils/codes/trouble'
import { codes, failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'
import type { Alarm } from '../../world/alarms'
import { MINUTE, timeText } from '../../world/clock'
import { samples } from '../../world/files'
import { troubles } from '../../world/incidents'
import { alarmPage, alarmsFor, typeNames } from './alarmPage'

const current = groups['3.0']
const { alarmStatic } = current
const { alarmStatic: alarmStaticV2 } = groups['2.0']

serve(alarmStatic.count, (call) => {
  const alarms = alarmsFor(call, call.text('isResolvedFlag') === 'true')
  const count = (level: number) => alarms.filter((alarm) => alarm.level === level).length
  return { levelDataList: [0, 1, 2, 3].map((level) => ({ level, count: count(level) })) }
})

for (const endpoint of [alarmStatic.index, alarmStaticV2.index])
  serve(endpoint, (call) => alarmPage(call, call.text('resolvedFlag') === 'true'))

serve(current.device.type, (call) => {
  const types = new Set(call.world.alarms.since(call.stations).map(({ device }) => device.type))
  return { dataList: [...types].map((type) => ({ deviceCode: type, deviceName: typeNames[type] ?? type })) }
})

function alarmAt(call: Call, id = call.text('alarmId')) {
  const alarm = call.world.alarms.find(id, call.stations)
  if (!alarm) throw failure(codes.refused, '告警不存在')
  return alarm
}

/** What both workspaces tell of an alarm in the same words. */
function detailOf({ device, incident, level, solution, isTask }: Alarm, { site, world }: Call) {
  const pictures = samples.pictures.slice(0, 2).map((key) => site(world.files.addressOf(key)))
  return {
    stationId: device.system.station.id,
    stationName: device.system.station.name,
    deviceId: device.id,
    deviceName: device.name,
    deviceTemplateCode: device.type,
    alarmLevel: level,
    // Cameras and people look at what is dangerous.
    ...(incident.trouble === 'hazard' && { payload: JSON.stringify({ picUrlArray: pictures }) }),
    curveFlag: incident.string !== undefined,
    extraInfo: { stringNumber: incident.string },
    solution,
    toDoFlag: isTask,
  }
}

serve(alarmStatic.show, (call) => {
  const alarm = alarmAt(call)
  const { device, incident, start, end, cause, remark } = alarm
  return {
    ...detailOf(alarm, call),
    deviceSn: device.code,
    faultName: incident.name,
    scopeInfluence: influencesMap[troubles[incident.trouble].influence],
    systemId: device.system.id,
    systemName: device.system.name,
    occurrenceTime: timeText(start),
    endTime: end === undefined ? '未恢复' : timeText(end),
    status: end === undefined ? 1 : 0,
    description: remark,
    possibleReasons: cause,
  }
})

serve(alarmStaticV2.show, (call) => {
  const alarm = alarmAt(call)
  const { device, incident, start, end, cause, remark } = alarm
  return {
    ...detailOf(alarm, call),
    deviceCode: device.code,
    title: incident.name,
    faultPersistentMinutes: Math.floor(((end ?? call.world.clock.now()) - start) / MINUTE),
    exceptionType: troubles[incident.trouble].exceptionType,
    occurTime: timeText(start),
    ...(end !== undefined && { recoveryTime: timeText(end) }),
    recoveredFlag: end !== undefined,
    recoveryNote: remark,
    cause,
  }
})

serve(alarmStatic.relieve, (call) => {
  const alarm = alarmAt(call)
  if (alarm.end !== undefined) throw failure(codes.refused, '告警已解除')
  if (!call.text('remark')) throw failure(codes.refused, '请输入备注')
  call.world.alarms.relieve([alarm], call.text('remark'))
})

serve(alarmStatic.batch, (call) => {
  const alarms = call.list('alarmIds').map((id) => alarmAt(call, String(id)))
  // All or none.
  const ended = alarms.find(({ end }) => end !== undefined)
  if (ended) throw failure(codes.refused, `${ended.device.name}的告警已解除`)
  call.world.alarms.relieve(alarms, call.text('remark'))
})
