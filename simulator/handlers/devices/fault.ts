import { groups } from '@/services/endpoints/groups'
import { codes, failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'
import { timeText } from '../../world/clock'
import { samples } from '../../world/files'
import { statusInfo } from './statusInfo'

const { fault, newFault } = groups['3.0']

/** What is wrong at a station, and the devices that suffer from it. */
function faultsOf({ world, stations, text, site }: Call) {
  const station = stations.find(({ id }) => id === text('stationId'))
  if (!station) throw failure(codes.refused, '电站不存在')
  const { condition, incidents, files } = world
  const open = incidents.open().filter(({ system }) => system.station === station)
  const statusOf = condition.deviceStatus()
  const devices = condition
    .devicesOf(station.systems)
    .map((device) => ({ device, status: statusOf(device) }))
    .filter(({ status }) => status.incidents.length > 0)
  const pictures = samples.pictures.slice(0, 2).map((key) => site(files.addressOf(key)))
  return {
    station,
    stationName: station.name,
    stationStatus: { statusList: condition.statusOf([station])(station) },
    troubles: open.map((incident) => ({
      ...incident,
      time: timeText(incident.start),
      payload: incident.trouble === 'hazard' ? JSON.stringify({ picUrlArray: pictures }) : undefined,
    })),
    devices,
  }
}

serve(newFault.detail, (call) => {
  const { station, stationName, stationStatus, troubles, devices } = faultsOf(call)
  const systems = station.systems.map((system) => ({
    systemId: system.id,
    systemName: system.name,
    systemType: system.type,
    safetyHazardAlarmList: troubles
      .filter((one) => one.trouble === 'hazard' && one.system === system)
      .map(({ name, time, payload, devices: [device] }) => ({
        eventDesc: name,
        occurrenceTime: time,
        deviceName: device?.name,
        payload,
      })),
    faultDeviceDetailList: devices
      .filter(({ device }) => device.system === system)
      .map(({ device, status }) => ({
        deviceName: device.name,
        deviceCode: device.code,
        deviceId: device.id,
        deviceTemplateCode: device.type,
        deviceStatusInfo: statusInfo(status),
        deviceLatestAlarmInfo: { eventDesc: status.incidents[0]?.name },
      })),
  }))
  return {
    stationName,
    stationStatus,
    faultSystemDetailList: systems.filter((system) => system.faultDeviceDetailList.length > 0),
  }
})

serve(fault.detail, (call) => {
  const { station, stationName, stationStatus, troubles, devices } = faultsOf(call)
  const { incidents, warnings } = call.world
  const warning = incidents.open().flatMap(({ id }) => warnings.find(id, [station]) ?? [])[0]
  return {
    stationName,
    stationStatus,
    ...(warning && {
      warningDetail: {
        warningTypeName: '低效',
        eventOccurDate: timeText(warning.start),
        performanceRatio: warning.performanceRatio,
      },
    }),
    // Of all devices only inverters have a list here: what troubles a storage is told beside the hazards.
    safetyHazardAlarmList: troubles
      .filter(({ trouble, system }) => trouble === 'hazard' || system.type !== 'DistributedPV')
      .map(({ name, time, payload }) => ({ title: name, occurTime: time, payload })),
    inverterList: devices
      .filter(({ device }) => device.type === 'Inverter')
      .map(({ device, status }) => ({
        deviceName: device.name,
        code: device.code,
        thingId: device.id,
        alarmTitle: status.incidents[0]?.name,
        deviceStatusInfo: statusInfo(status),
      })),
  }
})
