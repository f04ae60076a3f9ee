import testerIcon from '@/assets/img/device/icon-environmentalTesters.png'
import inverterIcon from '@/assets/img/device/icon-inverter.png'
import collectorIcon from '@/assets/img/device/icon-terminalCollector.png'
import addressIcon from '@/assets/img/state-item/address.png'
import communicationIcon from '@/assets/img/state-item/contract.png'
import healthIcon from '@/assets/img/state-item/health.png'
import propertyIcon from '@/assets/img/state-item/property.png'
import runIcon from '@/assets/img/state-item/run.png'
import timeIcon from '@/assets/img/state-item/time.png'
import { DeviceAlarmCard } from '@/components/alarm/DeviceAlarmCard'
import type { DeviceAttribute } from '@/components/alarm/device-alarm/DeviceAttributeItem'
import type { DeviceStateValue } from '@/components/alarm/device-alarm/DeviceStateItem'
import type { DeviceRecord } from '@/services/endpoints/devices.records'
import { Colors } from '@/theme'
import {
  DEVICE_COMMUNICATE_STATUS_MAP,
  DEVICE_HEALTH_STATUS_MAP,
  DEVICE_RUNNING_STATUS_CODE_ENUM,
  DEVICE_RUNNING_STATUS_MAP,
  DEVICE_STATISTIC_STATUS_CODE_ENUM,
  DEVICE_STATISTIC_STATUS_MAP,
  type StatusMap,
} from '@/utils/codes/status'
import { timeFormatNew } from '@/utils/convert'
import { isNumber, MISSING } from '@/utils/number'

export interface DeviceCardProps {
  data: DeviceRecord
  pressEvent?: () => void
}

export function InverterCard({ data, pressEvent }: DeviceCardProps) {
  const { runningStatus, healthStatus, communicateStatus } = data.deviceStatusInfo ?? {}
  return (
    <DeviceAlarmCard
      {...statusTag(data)}
      deviceInfo={{ ...nameOf(data, inverterIcon), deviceId: data.deviceId }}
      attributes={[
        ...duration(data),
        ...(isAtWork(runningStatus) ? [status('健康度', DEVICE_HEALTH_STATUS_MAP, healthStatus, healthIcon)] : []),
        status('运行状态', DEVICE_RUNNING_STATUS_MAP, runningStatus, runIcon),
        status('通讯状态', DEVICE_COMMUNICATE_STATUS_MAP, communicateStatus, communicationIcon),
      ]}
      state={[
        figure(data, 'activePower', '有功功率', 'kW', inThousands),
        figure(data, 'reactivePower', '无功功率', 'kVar', inThousands),
        figure(data, 'todayPowerGeneration', '今日发电', 'kWh', (value) => value.toFixed(2)),
      ]}
      alarm={
        data.messageText
          ? { message: data.messageText, extraInfo: data.extraInfo, warningTime: data.warningTime }
          : undefined
      }
      pressEvent={pressEvent}
    />
  )
}

export function CollectorCard({ data, pressEvent }: DeviceCardProps) {
  const { communicateStatus } = data.deviceStatusInfo ?? {}
  return (
    <DeviceAlarmCard
      {...statusTag(data)}
      deviceInfo={nameOf(data, collectorIcon)}
      attributes={[
        ...duration(data),
        status('通讯状态', DEVICE_COMMUNICATE_STATUS_MAP, communicateStatus, communicationIcon),
        fact('属性', data.property, propertyIcon),
      ]}
      state={[
        figure(data, 'activePower', '有功功率', 'kW', inThousands),
        figure(data, 'reactivePower', '无功功率', 'kVar', inThousands),
        figure(data, 'dayE', '日上行电量', 'kWh'),
      ]}
      pressEvent={pressEvent}
    />
  )
}

export function EnvironmentalTesterCard({ data, pressEvent }: DeviceCardProps) {
  const { communicateStatus } = data.deviceStatusInfo ?? {}
  return (
    <DeviceAlarmCard
      {...statusTag(data)}
      deviceInfo={nameOf(data, testerIcon)}
      attributes={[
        ...duration(data),
        status('通讯状态', DEVICE_COMMUNICATE_STATUS_MAP, communicateStatus, communicationIcon),
        fact('地址', data.address, addressIcon),
      ]}
      state={[
        figure(data, 'irradiance', '水平辐照瞬时值', 'W/㎡'),
        figure(data, 'irrTilt', '倾斜辐照瞬时值', 'W/㎡'),
        figure(data, 'temp', '温度', '℃'),
      ]}
      pressEvent={pressEvent}
    />
  )
}

const { WORKING, LIMIT } = DEVICE_RUNNING_STATUS_CODE_ENUM
const { FAULT, ABNORMAL } = DEVICE_STATISTIC_STATUS_CODE_ENUM

const isAtWork = (runningStatus?: number) => runningStatus === WORKING || runningStatus === LIMIT

const nameOf = ({ deviceName, code }: DeviceRecord, icon: number) => ({ icon, name: deviceName, sn: code })

function statusTag({ deviceStatusInfo }: DeviceRecord) {
  const { label, color, backgroundColor } = DEVICE_STATISTIC_STATUS_MAP[deviceStatusInfo?.statisticStatus ?? ''] ?? {}
  return { text: label, color, backgroundColor }
}

/** How long something has been wrong with it, if anything is. */
function duration({ deviceStatusInfo, faultDuration }: DeviceRecord): DeviceAttribute[] {
  const code = deviceStatusInfo?.statisticStatus
  if (code !== FAULT && code !== ABNORMAL) return []
  const { label, color } = DEVICE_STATISTIC_STATUS_MAP[code] ?? {}
  return [{ label: `${label}持续`, value: { label: timeFormatNew(faultDuration), color, icon: timeIcon } }]
}

const status = (label: string, map: StatusMap, code: number | undefined, icon: number): DeviceAttribute => ({
  label,
  value: { ...map[code ?? ''], icon },
})

const fact = (label: string, text: string | undefined, icon: number): DeviceAttribute => ({
  label,
  value: { label: text || undefined, color: Colors.txtDark, icon },
})

const inThousands = (value: number) => (value / 1000).toFixed(2)

type Figure = 'activePower' | 'reactivePower' | 'todayPowerGeneration' | 'dayE' | 'irradiance' | 'irrTilt' | 'temp'

function figure(
  data: DeviceRecord,
  field: Figure,
  label: string,
  unit: string,
  format: (value: number) => string = String,
): DeviceStateValue {
  const value = data[field]
  return {
    label,
    unit,
    value: isNumber(value) ? format(Number(value)) : MISSING,
    isOffline: data.offlineTagList?.includes(field),
  }
}
