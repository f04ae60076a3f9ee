import type { DeviceListEntry } from '@/services/endpoints/devices.records'
import { groups } from '@/services/endpoints/groups'
import { DEVICE_RUNNING_STATUS_CODE_ENUM } from '@/utils/codes/status/enums'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { matching, pageOf, valueFor } from '../../http/paging'
import { serve } from '../../http/routes'
import { clustersOf } from '../../world/batteries'
import { spanAgo } from '../../world/calendar'
import { type Device, type DeviceType, deviceKinds, devicesOf } from '../../world/devices'
import { average } from './batterySystem'
import { workModeOf } from './deviceStorage'
import { energyToday } from './storageDevice'
import { LEVEL, REACTIVE } from './v4devices'

const { device } = groups['3.0']

const allTypes = Object.keys(deviceKinds) as DeviceType[]

serve(device.summary, ({ world, stations, text }) => {
  const types = text('templateCode').split(',').filter(Boolean) as DeviceType[]
  const counts = world.condition.countDevices(stations, types.length > 0 ? types : allTypes)
  return [...counts].map(([status, totalCount]) => ({ status, totalCount }))
})

serve(device.list, (call) => {
  const { condition } = call.world
  const types = [valueFor(call.page, 'deviceType') ?? []].flat() as DeviceType[]
  const statusOf = condition.deviceStatus()
  const devices = matching(condition.devicesOf(call.systems, types.length > 0 ? types : undefined), call.page, {
    deviceType: ({ type }: Device) => type,
    status: (one: Device) => statusOf(one).statisticStatus,
    stationName: ({ system }: Device) => system.station.name,
    name: ({ name }: Device) => name,
    code: ({ code }: Device) => code,
  })
  const page = pageOf(devices, call.page)
  return {
    ...page,
    dataList: page.dataList.map((one) => {
      const { statisticStatus, runningStatus, healthStatus } = statusOf(one)
      return {
        id: one.id,
        code: one.code,
        name: one.name,
        typeCode: one.type,
        deviceStatus: statisticStatus,
        stationName: one.system.station.name,
        systemName: one.system.name,
        ...(one.type === 'Inverter' &&
          runningStatus === DEVICE_RUNNING_STATUS_CODE_ENUM.WORKING && { healthLevel: healthStatus }),
        ...measured[one.type]?.(one, call),
      }
    }),
  }
})

/** What a device measures, by its type. */
const measured: { [Type in DeviceType]?: (one: Device, call: Call) => Partial<DeviceListEntry> } = {
  Inverter: (one, call) => passedBy([one], call),
  TerminalCollector: (one, call) => ({
    ...passedBy(
      devicesOf(one.system).filter(({ parent }) => parent === one.id),
      call,
    ),
    attribute: '主采集器',
  }),
  ElectricMeter: (one, call) => ({
    ...passedBy(
      devicesOf(one.system).filter(({ type }) => type === 'Inverter' || type === 'EleStoringEquipment'),
      call,
    ),
    attribute: '并网计量',
  }),
  EleStoringEquipment: (one, call) => {
    const battery = devicesOf(one.system).find(({ type, parent }) => type === 'Store_BMS' && parent === one.id)
    return { p: powerOf(one, call), workMode: [workModeOf(one)].flat(), ...(battery && ofBattery(battery, call)) }
  },
  Store_PCS: (one, call) => {
    const { charge, discharge } = energyToday(call, one)
    return { p: powerOf(one, call), epDay: charge, eDay: discharge }
  },
  Store_BMS: ofBattery,
  EnvironmentalTester: ({ system: { station } }, { world: { energy, clock } }) => {
    const sun = energy.irradiance(station.place, clock.now())
    return {
      address: station.address,
      irradiance: round(LEVEL * sun),
      irrTilt: round(sun),
      temperature: round(energy.sky.temperature(station.place, clock.now()), 1),
    }
  },
}

/** kW */
const powerOf = (one: Device, { world }: Call) => (world.condition.powerOf(one)[0] ?? 0) / 1000

/** What these devices give together. */
function passedBy(devices: readonly Device[], call: Call) {
  const { condition, clock } = call.world
  const today = spanAgo(clock, 'day')
  const given = ({ type }: Device) => (type === 'Inverter' ? 'generation' : 'discharge')
  const power = devices.reduce((sum, one) => sum + powerOf(one, call), 0)
  return {
    p: round(power, 3),
    q: round(REACTIVE * power, 3),
    dayE: round(devices.reduce((sum, one) => sum + condition.energyOf(given(one), one, today), 0)),
  }
}

function ofBattery(battery: Device, { world }: Call): Partial<DeviceListEntry> {
  const packs = clustersOf(world.batteries.of(battery)).flatMap((cluster) => cluster.packs)
  const mean = (values: number[]) => round(average(values), 1)
  return {
    soc: mean(packs.map(({ soc }) => soc)),
    soh: mean(packs.map(({ soh }) => soh)),
    tIn: mean(packs.flatMap(({ cells }) => cells.map(({ temperature }) => temperature))),
  }
}
