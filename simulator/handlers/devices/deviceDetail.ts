import type { DayPoint, DeviceDetailInfo } from '@/services/endpoints/devices.records'
import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { lastSpans } from '../../world/calendar'
import { DAY, HOUR, MINUTE, type Moment, momentAt, startOf, timeText } from '../../world/clock'
import { deviceStatus } from '../../world/condition'
import { type Device, type DeviceType, findDevice } from '../../world/devices'
import { between, rolls } from '../../world/random'
import { minutesSince, statusInfo } from './statusInfo'
import { LEVEL, REACTIVE } from './v4devices'

const { deviceDetail } = groups['3.0']

const STEP = 5 * MINUTE

/** What a device measures, by the names of its measuring points. */
const measuringPoints: Partial<Record<DeviceType, string[]>> = {
  Inverter: ['activePower', 'reactivePower', 'internalTemperature', ...'ua ub uc ia ib ic fa fb fc'.split(' ')],
  EnvironmentalTester: ['windDirection', 'humidity', 'irradiance', 'irrTilt', 'innerTemperature', 'windSpeed'],
}

const roll = rolls(0, 'measured')

/** A figure that wanders between two others. */
function wander(low: number, high: number, moment: Moment, subject: number) {
  const step = Math.floor(moment / HOUR)
  return round(between(low, high, between(roll(subject, step), roll(subject, step + 1), moment / HOUR - step)))
}

function deviceAt({ systems, text }: Call, type: DeviceType) {
  const device = findDevice(systems, text('code'))
  if (device?.type !== type) throw failure('A0404', '设备不存在')
  return device
}

function commonOf(device: Device, { world }: Call): DeviceDetailInfo {
  const status = world.condition.deviceStatus()(device)
  const isOffline = status.communicateStatus === deviceStatus.offline
  return {
    code: device.code,
    deviceName: device.name,
    thingId: device.id,
    deviceStatusInfo: statusInfo(status),
    faultDuration: minutesSince(status.since, world.clock.now()),
    productTime: timeText(device.since),
    messageList: status.incidents.map(({ name, start }) => ({ occurTimeStr: timeText(start), messageText: name })),
    offlineTagList: isOffline ? measuringPoints[device.type] : [],
  }
}

/** A day from its first moment, every five minutes, as far as it is over. */
function courseOf(start: Moment, { world }: Call) {
  const passed = Math.min(DAY, world.clock.now() - start)
  return Array.from({ length: Math.floor(passed / STEP) + 1 }, (_, index) => start + index * STEP)
}

const point = (moment: Moment, value: number): DayPoint => ({ dateTime: timeText(moment), value: round(value) })

serve(deviceDetail.getInverterDetail, (call) => {
  const { condition, clock, energy } = call.world
  const inverter = deviceAt(call, 'Inverter')
  const now = clock.now()
  const [power = 0] = condition.powerOf(inverter)
  const voltages = [1, 2, 3].map((phase) => wander(228, 234, now, phase))
  const frequencies = [4, 5, 6].map((phase) => wander(49.97, 50.03, now, phase))
  return {
    ...commonOf(inverter, call),
    activePower: round(power),
    reactivePower: round(REACTIVE * power),
    internalTemperature: round(
      energy.sky.temperature(inverter.system.station.place, now) + 4 + (30 * power) / inverter.ratedPower,
    ),
    acVoltages: voltages,
    acCurrents: voltages.map((voltage) => round(power / 3 / voltage)),
    acFrequencies: frequencies,
    displayAcFrequency: frequencies[0],
    generationAndTimeList: lastSpans(clock, 'day', 7).map((day) =>
      point(day.from, condition.energyOf('generation', inverter, day)),
    ),
  }
})

serve(deviceDetail.getPowerCurve, (call) => {
  const moments = courseOf(momentAt(`${call.text('date')} 00:00:00`), call)
  const powers = call.world.condition.powerOf(deviceAt(call, 'Inverter'), moments)
  return { dataList: moments.map((moment, index) => point(moment, powers[index] ?? 0)) }
})

serve(deviceDetail.getEnvironmentDetail, (call) => {
  const { energy, clock } = call.world
  const tester = deviceAt(call, 'EnvironmentalTester')
  const { place, address } = tester.system.station
  const now = clock.now()
  const sun = energy.irradiance(place, now)
  const temperature = energy.sky.temperature(place, now)
  const course = courseOf(startOf(clock.today()), call).map((moment) => point(moment, energy.irradiance(place, moment)))
  const days = lastSpans(clock, 'day', 7).map((day) => point(day.from, 1000 * energy.sunOver(place, day)))
  const onLevel = ({ dateTime, value }: DayPoint) => ({ dateTime, value: round(LEVEL * (value ?? 0)) })
  return {
    ...commonOf(tester, call),
    address,
    icon: energy.sky.weather(place, now),
    environmentTemp: Number(temperature.toFixed(1)),
    innerTemperature: Number((temperature + 0.028 * sun).toFixed(1)),
    humidity: Math.round(wander(45, 80, now, place.code)),
    windDirection: Math.round(wander(90, 270, now, place.code + 1)),
    windSpeed: wander(0.8, 5.5, now, place.code + 2),
    irradiance: round(LEVEL * sun),
    irrTilt: round(sun),
    momentIrradiance: course.map(onLevel),
    momentIrrTiltMoment: course,
    dayIrradiance: days.map(onLevel),
    dayIrrTilt: days,
  }
})

serve(deviceDetail.getTemp, (call) => {
  const { energy, clock } = call.world
  const { place } = deviceAt(call, 'EnvironmentalTester').system.station
  const moments = courseOf(startOf(clock.today()), call)
  return { dataList: moments.map((moment) => point(moment, energy.sky.temperature(place, moment))) }
})
