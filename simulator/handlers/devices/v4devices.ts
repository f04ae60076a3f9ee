import type { DevicePage, DeviceRecord } from '@/services/endpoints/devices.records'
import { groups } from '@/services/endpoints/groups'
import { codes, failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { pageOf } from '../../http/paging'
import { serve } from '../../http/routes'
import { spanAgo } from '../../world/calendar'
import { timeText } from '../../world/clock'
import { type DeviceStatus, deviceStatus } from '../../world/condition'
import { type Device, type DeviceType, devicesOf } from '../../world/devices'
import { pvOf } from '../../world/stations'
import { minutesSince, statusInfo } from './statusInfo'

const { v4devices } = groups['3.0']

/** The kinds that can be listed, by the names that the list uses. */
const kinds: Record<
  string,
  { type: DeviceType; list: keyof DevicePage; measured: (device: Device, call: Call) => object }
> = {
  Inverter: { type: 'Inverter', list: 'inverterList', measured: ofInverter },
  Collector: { type: 'TerminalCollector', list: 'collectorList', measured: ofCollector },
  EnvironmentalTester: { type: 'EnvironmentalTester', list: 'environmentalList', measured: ofTester },
}

/** The control page of "2.0" knows these names only. */
const statusNames: Record<number, string> = {
  [deviceStatus.running]: 'working',
  [deviceStatus.fault]: 'fault',
  [deviceStatus.asleep]: 'dormancy',
}

/** These lists know PV systems alone; a storage has pages of its own. */
function pvPartOf({ stations }: Call, id: string) {
  const station = stations.find((one) => one.id === id)
  return station && { ...station, systems: pvOf(station.systems) }
}

serve(v4devices.devicesCount, (call) => {
  const { systems = [] } = pvPartOf(call, call.text('station_id')) ?? {}
  const count = (type: DeviceType) => call.world.condition.devicesOf(systems, [type]).length
  return {
    inverter: count('Inverter'),
    dataCollector: count('TerminalCollector'),
    environmental: count('EnvironmentalTester'),
  }
})

serve(v4devices.devicesPage, (call) => {
  const { condition } = call.world
  const kind = kinds[call.text('deviceType')]
  const station = pvPartOf(call, call.text('stationId'))
  if (!kind || !station) throw failure(codes.refused, '电站或设备类型不存在')
  const devices = condition.devicesOf(station.systems, [kind.type])
  const statusOf = condition.deviceStatus()
  const wanted = [...call.list('deviceStatusList'), ...call.list('deviceStatus')].map(Number)
  const isWanted = (device: Device) => wanted.length === 0 || wanted.includes(statusOf(device).statisticStatus)
  const page = pageOf(devices.filter(isWanted), call.page)
  const record = (device: Device) => ({ ...recordOf(device, statusOf(device), call), ...kind.measured(device, call) })
  return {
    statusSummary: [...condition.countDevices([station], [kind.type])].map(([status, count]) => ({ status, count })),
    [kind.list]: { ...page, dataList: page.dataList.map(record) },
  }
})

export function recordOf(device: Device, status: DeviceStatus, { world }: Pick<Call, 'world'>): DeviceRecord {
  const [alarm] = status.incidents
  return {
    code: device.code,
    deviceName: device.name,
    thingId: device.id,
    deviceId: device.id,
    deviceStatusInfo: statusInfo(status),
    deviceStatus: statusNames[status.statisticStatus] ?? 'abnormal',
    faultDuration: minutesSince(status.since, world.clock.now()),
    enableControlOn: status.command === 'on',
    enableControlOff: status.command === 'off',
    // What is offline goes on working, but nobody can tell how.
    offlineTagList: status.communicateStatus === deviceStatus.offline ? Object.keys(offlineTags) : [],
    ...(alarm && {
      messageText: alarm.name,
      extraInfo: { stringNumber: alarm.string },
      warningTime: timeText(alarm.start),
    }),
  }
}

const offlineTags: Partial<DeviceRecord> = {
  activePower: 0,
  reactivePower: 0,
  todayPowerGeneration: 0,
  dayE: 0,
}

/** Inverters keep to a power factor of 0.99. */
export const REACTIVE = Math.tan(Math.acos(0.99))

function ofInverter(device: Device, { world }: Call): Partial<DeviceRecord> {
  const [power = 0] = world.condition.powerOf(device)
  return {
    activePower: round(power),
    reactivePower: round(REACTIVE * power),
    todayPowerGeneration: round(world.condition.energyOf('generation', device, spanAgo(world.clock, 'day'))),
  }
}

function ofCollector(device: Device, call: Call): Partial<DeviceRecord> {
  const below = devicesOf(device.system).filter(({ parent }) => parent === device.id)
  const sum = (field: 'activePower' | 'reactivePower' | 'todayPowerGeneration') =>
    round(below.reduce((total, one) => total + (ofInverter(one, call)[field] ?? 0), 0))
  return {
    activePower: sum('activePower'),
    reactivePower: sum('reactivePower'),
    dayE: sum('todayPowerGeneration'),
    property: '主采集器',
  }
}

/** The level ground gets a little less sun than the panels. */
export const LEVEL = 0.93

function ofTester({ system: { station } }: Device, { world }: Call): Partial<DeviceRecord> {
  const { energy, clock } = world
  const sun = energy.irradiance(station.place, clock.now())
  return {
    address: station.address,
    irradiance: round(LEVEL * sun),
    irrTilt: round(sun),
    temp: Number(energy.sky.temperature(station.place, clock.now()).toFixed(1)),
  }
}
