import type { ImageSourcePropType } from 'react-native'
import device from '@/assets/img/alarm/device.png'
import duration from '@/assets/img/alarm/duration.png'
import system from '@/assets/img/alarm/system.png'
import time from '@/assets/img/alarm/time.png'
import type from '@/assets/img/alarm/type.png'
import warning from '@/assets/img/alarm/warning.png'
import { delay } from '@/components/alarm/alarmFacts'
import type { AlarmRecord } from '@/services/endpoints/messages.records'
import { DeviceTemplateCodeMap } from '@/utils/codes/alarm'
import type { PerWorkspace } from '@/workspace/types'

interface AlarmFact {
  icon: ImageSourcePropType
  title: string
  value: (alarm: AlarmRecord) => string | undefined
  isRed?: boolean
  lines?: number
}

interface AlarmRules {
  /** Rows of an alarm's card. */
  facts: readonly AlarmFact[]
  /** An inverter stands before the station's name. */
  hasIcon: boolean
  /** Where a task that is made of the alarm belongs. */
  placeOf: (alarm: AlarmRecord) => { stationId?: string | number; stationName?: string }
  /** The platform tells by which types of devices alarms can be filtered. */
  listsDeviceTypes: boolean
  sortsLevels: boolean
  /** What the user needs for a button; nothing where all may press it. */
  permissions: { todo?: string; relieveAll?: string }
}

const typeOf = ({ deviceTemplateCode = '', deviceTemplateCodeDescription }: AlarmRecord) =>
  DeviceTemplateCodeMap[deviceTemplateCode] ?? deviceTemplateCodeDescription
const nameOf = ({ deviceName }: AlarmRecord) => deviceName
const titleOf = ({ title }: AlarmRecord) => title
const lasted = ({ occurTime, recoveryTime }: AlarmRecord) => delay(occurTime, recoveryTime)
const occurred: AlarmFact = { icon: time, title: '发生时间：', value: ({ occurTime }) => occurTime }

export const alarmRules: PerWorkspace<AlarmRules> = {
  '3.0': {
    facts: [
      { icon: type, title: '告警对象类型：', value: (alarm) => alarm.deviceTemplateCodeDescription },
      { icon: device, title: '告警对象：', value: nameOf },
      { icon: warning, title: '告警名称：', value: titleOf, isRed: true, lines: 10 },
      { icon: duration, title: '持续时间：', value: lasted, isRed: true },
      { icon: system, title: '系统名称：', value: ({ sysName }) => sysName },
      occurred,
    ],
    hasIcon: false,
    placeOf: ({ sysId, sysName }) => ({ stationId: sysId, stationName: sysName }),
    listsDeviceTypes: true,
    sortsLevels: true,
    permissions: {},
  },
  '2.0': {
    facts: [
      { icon: type, title: '设备类型：', value: typeOf },
      { icon: device, title: '设备名称：', value: nameOf },
      { icon: warning, title: '故障名称：', value: titleOf, isRed: true, lines: 10 },
      { icon: duration, title: '故障持续：', value: lasted, isRed: true },
      occurred,
    ],
    hasIcon: true,
    placeOf: ({ stationId, stationName }) => ({ stationId, stationName }),
    listsDeviceTypes: false,
    sortsLevels: false,
    permissions: { todo: 'AlarmPage_Todo', relieveAll: 'AlarmPage_ClearAlarm' },
  },
}
