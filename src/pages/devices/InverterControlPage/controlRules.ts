import { type Source, source } from '@/hooks/useSource'
import { control, v4devices } from '@/services/endpoints/devices'
import type { DevicePage, DeviceRecord } from '@/services/endpoints/devices.records'
import { Colors } from '@/theme/colors'
import { DEVICE_STATISTIC_STATUS_MAP, DEVICE_STATISTIC_STATUS_CODE_ENUM as Status } from '@/utils/codes/status'
import { entriesOf } from '@/utils/entriesOf'
import type { PerWorkspace } from '@/workspace/types'
import type { ControlledInverter } from './selection'

interface Tag {
  text: string
  color: string
  backgroundColor: string
}

const tag = (text: string, color: string, backgroundColor: string): Tag => ({ text, color, backgroundColor })

interface ControlRules {
  /** Whether one PV system at a time is shown, or the whole station. */
  bySystem: boolean
  /** By status code. */
  tags: Readonly<Record<string, Tag>>
}

const working = tag('运行', Colors.normalStatus, 'rgba(0,177,161,0.1)')
const fault = tag('故障', '#FF4848', 'rgba(255,72,72,0.1)')
/** Also of an inverter whose status nobody knows. */
export const abnormal = tag('异常', Colors.yellow, 'rgba(250,171,12,0.1)')

const tagsBySystem = {
  [Status.WORKING]: working,
  [Status.STANDBY]: tag('待机', Colors.normalStatus, 'rgba(0,177,161,0.1)'),
  [Status.FAULT]: fault,
  [Status.STOPPAGE]: tag('停机', Colors.yellow, 'rgba(250,171,12,0.1)'),
  [Status.DORMANCY]: tag('休眠', Colors.green, 'rgba(150,151,153,0.1)'),
  [Status.OFFLINE]: tag('离线', Colors.txtDesc, 'rgba(150,151,153,0.1)'),
  [Status.ABNORMAL]: abnormal,
}

const tagsByStation = {
  [Status.WORKING]: working,
  [Status.FAULT]: fault,
  [Status.DORMANCY]: tag('休眠', Colors.txtDesc, 'rgba(150,151,153,0.1)'),
  [Status.ABNORMAL]: abnormal,
}

/** All inverters at once, whatever their status: a list of some would hide the others from "select all". */
const everyInverter = { size: 0, deviceStatus: [], deviceType: 'Inverter' }

const reader =
  (statusOf: (device: DeviceRecord) => number | string | undefined) => (data: Pick<DevicePage, 'inverterList'>) =>
    entriesOf(data.inverterList?.dataList).map(
      (device): ControlledInverter => ({
        code: device.code,
        name: device.deviceName,
        status: String(statusOf(device) ?? ''),
        canOpen: Boolean(device.enableControlOn),
        canClose: Boolean(device.enableControlOff),
      }),
    )

const codeOf = (name?: string) =>
  Object.keys(tagsByStation).find((code) => DEVICE_STATISTIC_STATUS_MAP[code]?.en === name)

export const controlRules: PerWorkspace<ControlRules> = {
  '3.0': { bySystem: true, tags: tagsBySystem },
  '2.0': { bySystem: false, tags: tagsByStation },
}

interface Site {
  stationId?: string | number
  systemId?: string
}

export const inverterSources: PerWorkspace<Source<Site, ControlledInverter[]>> = {
  '3.0': source(
    control.list,
    ({ systemId }) => ({ ...everyInverter, systemId }),
    reader(({ deviceStatusInfo }) => deviceStatusInfo?.statisticStatus),
  ),
  '2.0': source(
    v4devices.devicesPage,
    ({ stationId }) => ({ ...everyInverter, stationId }),
    reader(({ deviceStatus }) => codeOf(deviceStatus)),
  ),
}
