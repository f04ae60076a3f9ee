import type {
  StorageAlarm,
  StorageDeviceCurve,
  StorageDeviceElectricity,
  StorageDeviceStatus,
} from '@/services/endpoints/storage.records'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { type SpanKind, spanAgo, wholeSpans } from '../../world/calendar'
import { DAY, dayAt, MINUTE, startOf, timeText } from '../../world/clock'
import { deviceStatus } from '../../world/condition'
import { type Device, deviceCount, findDevice, type ProductionType } from '../../world/devices'

/** The storage device that a call asks for. */
export function storageDevice({ systems, text }: Call, type: ProductionType): Device {
  const device = findDevice(systems, text('id'))
  if (device?.type !== type) throw failure('A0404', '设备不存在')
  return device
}

/** Standard running states: at rest while nothing flows, unless the status tells more. */
const DISCHARGING = 36072
const CHARGING = 36071
const RESTING = 36040
const standardStatus: Record<number, number> = {
  [deviceStatus.standby]: 24040,
  [deviceStatus.fault]: 12020,
  [deviceStatus.stopped]: 25060,
  [deviceStatus.asleep]: 23031,
  [deviceStatus.offline]: 23030,
  [deviceStatus.abnormal]: 36090,
}

/** How storage devices are. */
export function storageStatus({ world: { condition } }: Call): (device: Device) => StorageDeviceStatus {
  const statusOf = condition.deviceStatus()
  return (device) => {
    const { statisticStatus, communicateStatus } = statusOf(device)
    const [power = 0] = condition.powerOf(device)
    const flow = power > 0 ? DISCHARGING : power < 0 ? CHARGING : RESTING
    return { statisticStatus, communicateStatus, standardRunningStatus: standardStatus[statisticStatus] ?? flow }
  }
}

/** kWh that a cabinet of a system holds. */
export const capacityOf = ({ system }: Device) =>
  Math.round(system.capacity / deviceCount(system, 'EleStoringEquipment'))

/** W now, below 0 while it is charged. */
export const powerNow = ({ world }: Call, device: Device) => round(world.condition.powerOf(device)[0] ?? 0)

/** kWh that a device took in and gave today. */
export function energyToday({ world: { clock, condition } }: Call, device: Device) {
  const today = spanAgo(clock, 'day')
  return {
    charge: round(condition.energyOf('charge', device, today)),
    discharge: round(condition.energyOf('discharge', device, today)),
  }
}

/** What is wrong with a device now, the newest first. */
export const alarmsOf = ({ world }: Call, { id, system }: Device): StorageAlarm[] =>
  world.alarms
    .since([system.station])
    .filter(({ device, end }) => device.id === id && end === undefined)
    .map(({ device, incident, start }) => ({
      deviceName: device.name,
      occurTimeStr: timeText(start),
      alarmTitle: incident.name,
    }))

/** A date as the storage services write it: "2026/06/15", "2026/06" or "2026". */
function momentOf(text: string) {
  const [year = 0, month = 1, date = 1] = text.split('/').map(Number)
  return startOf(dayAt(year, month, date))
}

const rangeOf = ({ text }: Call) => ({ from: momentOf(text('startTime')), to: momentOf(text('endTime')) })

/** Every five minutes of the days that a call asks for, as far as they have come. */
export function momentsOf(call: Call) {
  const { from, to } = rangeOf(call)
  const end = Math.min(call.world.clock.now(), to + DAY - 1)
  return Array.from({ length: 1 + Math.floor((end - from) / (5 * MINUTE)) }, (_, index) => from + index * 5 * MINUTE)
}

/** Each day, month or year that a call asks for. */
export const spansOf = (call: Call) =>
  wholeSpans(call.world.clock, call.text('timeType') as SpanKind, rangeOf(call), call.world.clock.now())

export function curveOf(call: Call, device: Device): StorageDeviceCurve {
  const moments = momentsOf(call)
  const powers = call.world.condition.powerOf(device, moments)
  return {
    powerCurve: moments.map((moment, index) => ({ dateTime: timeText(moment), value: round(powers[index] ?? 0) })),
  }
}

/** What a device took in and gave. */
export function electricityOf(call: Call, device: Device): StorageDeviceElectricity {
  const { condition } = call.world
  return {
    electricityList: spansOf(call).map((span) => ({
      dateTime: timeText(span.from),
      ep: round(condition.energyOf('charge', device, span)),
      e: round(condition.energyOf('discharge', device, span)),
    })),
  }
}
