import type { AlarmRecord } from '@/services/endpoints/messages.records'
import type { PageResult } from '@/services/endpoints/paging'
import { DeviceTemplateCodeMap } from '@/utils/codes/alarm'
import type { Call } from '../../http/call'
import { answerTo } from '../../http/paging'
import type { Alarm } from '../../world/alarms'
import { timeText } from '../../world/clock'

export const alarmsFor = ({ world, stations }: Call, isOver: boolean) =>
  isOver ? world.alarms.since(stations).filter(({ end }) => end !== undefined) : world.alarms.lasting(stations)

export const typeNames: Readonly<Record<string, string>> = {
  ...DeviceTemplateCodeMap,
  EleStoringEquipment: '储能一体柜',
  Store_PCS: '储能变流器',
  Store_BMS: '电池簇',
}

function recordOf({ id, incident, device, level, start, end, isTask }: Alarm): AlarmRecord {
  const { station } = device.system
  return {
    alarmId: id,
    stationId: station.id,
    stationName: station.name,
    sysId: device.system.id,
    sysName: device.system.name,
    deviceName: device.name,
    deviceTemplateCode: device.type,
    deviceTemplateCodeDescription: typeNames[device.type],
    alarmLevel: level,
    title: incident.name,
    occurTime: timeText(start),
    ...(end !== undefined && { recoveryTime: timeText(end) }),
    toDoFlag: isTask,
  }
}

/** A page of the device alarms that are over, or of those that last. */
export function alarmPage(call: Call, isOver: boolean): PageResult<AlarmRecord> {
  const page = answerTo(alarmsFor(call, isOver), call.page, {
    alarmLevel: ({ level }) => level,
    deviceTemplateCode: ({ device }) => device.type,
    keyword: ({ device, incident }) => [
      device.system.station.name,
      device.system.name,
      device.name,
      device.code,
      incident.name,
    ],
  })
  return { ...page, dataList: page.dataList.map(recordOf) }
}
