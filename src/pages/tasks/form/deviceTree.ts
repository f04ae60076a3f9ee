import type { ChoosableDevice, EnteredDevice, TaskAlarm } from '@/services/endpoints/tasks.records'
import { deviceTypeMapEnum, placeOf } from './deviceTypes'
import type { Id } from './taskForm'

/** A device among others of its type. */
export interface TreeDevice extends ChoosableDevice {
  checked: boolean
  /** Entered by hand: it has no choice, but is always meant. */
  isAdded?: boolean
}

export interface DeviceTypeGroup {
  key: string
  /** Empty for a type that nobody knows. */
  name: string
  children: TreeDevice[]
  /** All its devices are ticked. */
  checked: boolean
}

/** The devices that have raised alarms, each once with all of its own. */
export function mergeMultiAlarms(alarms?: readonly TaskAlarm[]): ChoosableDevice[] | undefined {
  if (!alarms) return undefined
  const devices: Record<Id, ChoosableDevice & { deviceAlarmInfoList: TaskAlarm[] }> = {}
  for (const alarm of alarms) {
    const { deviceId = '', deviceName, deviceCode, deviceType, manufacturerName, modelName } = alarm
    devices[deviceId] ??= {
      deviceId,
      deviceName,
      deviceCode,
      deviceType,
      manufacturerName,
      modelName,
      deviceAlarmInfoList: [],
    }
    devices[deviceId].deviceAlarmInfoList.push(alarm)
  }
  return Object.values(devices)
}

/** The devices by type, those that were entered by hand after the others. */
export function transformToTree(
  devices: readonly TreeDevice[],
  entered: readonly EnteredDevice[] = [],
): DeviceTypeGroup[] {
  const groups = new Map<string, TreeDevice[]>()
  for (const device of [...devices, ...entered.map((each) => ({ ...each, isAdded: true, checked: true }))]) {
    const type = device.deviceType ?? ''
    const group = groups.get(type)
    if (group) group.push(device)
    else groups.set(type, [device])
  }
  return [...groups]
    .map(([key, children]) => ({
      key,
      name: deviceTypeMapEnum[key] ?? '',
      children,
      checked: children.every(({ checked }) => checked),
    }))
    .sort((one, other) => placeOf(one.key) - placeOf(other.key))
}
