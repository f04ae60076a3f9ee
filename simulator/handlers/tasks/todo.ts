import { groups } from '@/services/endpoints/groups'
import { codes, failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'
import { allDevicesOf } from '../../world/devices'
import type { System } from '../../world/stations'
import { reportFigures } from './taskContents'
import { alarmRecord, choosable, systemsAt } from './taskRecord'

/** What people choose from when they write a task. */
const { todo } = groups['3.0']

const devicesIn = (systems: readonly System[]) => systems.flatMap(allDevicesOf)

const inService = (systems: readonly System[]) => systems.filter(({ phase }) => phase === 'InService')

serve(todo.getSuperStations, ({ stations }) => ({
  dataList: stations
    .map(({ id, name, systems }) => ({
      id,
      name,
      subclass: inService(systems).map((system) => ({ id: system.id, name: system.name })),
    }))
    .filter(({ subclass }) => subclass.length > 0),
}))

serve(todo.getSuperStationBySystem, ({ systems, text }) => {
  const station = systems.find(({ id }) => id === text('thingId'))?.station
  if (!station) throw failure(codes.refused, '系统不存在')
  return { parentId: station.id, parentName: station.name }
})

serve(todo.devices, ({ account, stations, systems }) => {
  const places =
    account.workspace === '2.0'
      ? stations.map(({ id, name, systems: own }) => ({ id, name, devices: devicesIn(inService(own)) }))
      : inService(systems).map((system) => ({ id: system.id, name: system.name, devices: devicesIn([system]) }))
  return {
    stationToDos: places.map(({ id, name, devices }) => ({
      stationId: id,
      stationName: name,
      devices: devices.map((device) => ({ deviceId: device.id, deviceName: device.name })),
    })),
  }
})

function placeOf(call: Call) {
  const systems = systemsAt(call, call.text('stationId'))
  if (systems.length === 0) throw failure(codes.refused, '电站不存在')
  return systems
}

serve(todo.stationDevices, (call) => ({ devices: choosable(call, devicesIn(placeOf(call))) }))

serve(todo.alarms, (call) => {
  const systems = placeOf(call)
  const alarms = call.world.alarms
    .since(call.stations)
    .filter(({ end, device }) => end === undefined && systems.includes(device.system))
  return { deviceAlarms: alarms.map((alarm) => alarmRecord(alarm)) }
})

serve(todo.getAlarmsByAlarmIds, ({ list, world, stations }) => ({
  dataList: list('alarmIdList').flatMap((id) => {
    const alarm = world.alarms.find(String(id), stations)
    return alarm ? [alarmRecord(alarm, String(id))] : []
  }),
}))

/** Some have no contract for their maintenance, and so nobody to whom a task could go. */
const hasContacts = ({ station }: System) => station.index % 20 !== 9

serve(todo.processUsers, (call) => {
  const systems = placeOf(call)
  const colleagues = call.world.staff.filter(
    ({ account }) =>
      account.workspace === call.account.workspace &&
      systems.some(({ station }) => call.world.stationsOf(account).includes(station)),
  )
  const users = new Map(colleagues.map(({ account }) => [account.id, account.name]))
  for (const { lead } of call.world.companies.linksOf(call.account)) users.set(lead.id, lead.realName)
  return { dataList: systems.some(hasContacts) ? [...users].map(([userId, userName]) => ({ userId, userName })) : [] }
})

serve(
  todo.getDailyBasicInfo,
  (call) => ({ pvReportContent: reportFigures(call, placeOf(call), call.world.clock.now()) }),
  { ignores: ['taskType'] },
)
