import type { ImageSourcePropType } from 'react-native'
import device from '@/assets/img/alarm/device.png'
import duration from '@/assets/img/alarm/duration.png'
import influence from '@/assets/img/alarm/influence.png'
import recovery from '@/assets/img/alarm/recovery.png'
import station from '@/assets/img/alarm/station.png'
import system from '@/assets/img/alarm/system.png'
import time from '@/assets/img/alarm/time.png'
import warning from '@/assets/img/alarm/warning.png'
import { picturesIn } from '@/components/alarm/alarmFacts'
import type { ScreenName } from '@/hooks/useNavigate'
import { source } from '@/hooks/useSource'
import { groups } from '@/services/endpoints/groups'
import type { AlarmDetailRecord, AlarmDetailRecordV2 } from '@/services/endpoints/messages.records'
import { exceptionTypeMap } from '@/utils/codes/trouble'
import { convertMinutesToDHM } from '@/utils/convert'
import type { PerWorkspace } from '@/workspace/types'

type Id = string | number

interface AlarmFact {
  icon: ImageSourcePropType
  title: string
  content?: string
  isRed?: boolean
  link?: { route: ScreenName; params: object }
}

/** An alarm as its page shows it, whichever workspace's platform has told of it. */
export interface AlarmView {
  stationName?: string
  level?: number | null
  facts: AlarmFact[]
  pictures: string[]
  /** The current of a PV string, which the alarm is about. */
  curve?: { deviceId: Id; string: number | string; occurred: string }
  notes: { title: string; text?: string }[]
  /** Where a task belongs that is made of the alarm; none when it is over or a task already. */
  taskPlace?: { stationId?: Id; stationName?: string }
}

type Either = AlarmDetailRecord | AlarmDetailRecordV2

/** The types of devices that have a page. */
const devicePages: Readonly<Record<string, string>> = { Inverter: 'inverter', EnvironmentalTester: 'environmental' }

function deviceLink({ deviceTemplateCode = '', deviceId }: Either, code?: string): AlarmFact['link'] {
  const deviceType = devicePages[deviceTemplateCode]
  return deviceType ? { route: 'DeviceDetail', params: { deviceType, code, deviceId } } : undefined
}

function curveOf({ curveFlag, deviceId, extraInfo }: Either, occurred?: string): AlarmView['curve'] {
  const string = extraInfo?.stringNumber
  return curveFlag && deviceId && occurred && string != null ? { deviceId, string, occurred } : undefined
}

const causesOf = (causes?: string, solution?: string) => [
  { title: '可能原因', text: causes },
  { title: '解决方法', text: solution },
]

/** Without the parts before the first that counts: 65 minutes read 1小时5分钟, 1445 minutes 1天0小时5分钟. */
export function persistentText(duration?: number | null) {
  const { days, hours, minutes = 0 } = convertMinutesToDHM(duration)
  return `${days ? `${days}天` : ''}${days || hours ? `${hours}小时` : ''}${minutes}分钟`
}

const LASTS = 1
/** Over, and the platform tells since when. */
const RECOVERED = 0
const CLOSED = -1

export function toAlarm(alarm: AlarmDetailRecord): AlarmView {
  const { status, stationId, systemId, systemName, occurrenceTime } = alarm
  const isOver = status === RECOVERED || status === CLOSED
  return {
    stationName: alarm.stationName,
    level: alarm.alarmLevel,
    facts: [
      { icon: device, title: '告警对象：', content: alarm.deviceName, link: deviceLink(alarm, alarm.deviceSn) },
      { icon: warning, title: '告警名称：', content: alarm.faultName, isRed: true },
      { icon: influence, title: '影响范围：', content: alarm.scopeInfluence },
      {
        icon: system,
        title: '系统名称：',
        content: systemName,
        link: stationId ? { route: 'StationDetail', params: { stationId, activeTab: 'run', systemId } } : undefined,
      },
      { icon: time, title: '发生时间：', content: occurrenceTime },
      ...(status === RECOVERED || status === LASTS
        ? [{ icon: recovery, title: '恢复时间：', content: alarm.endTime }]
        : []),
    ],
    pictures: [...new Set(picturesIn(alarm.payload))],
    curve: curveOf(alarm, occurrenceTime),
    notes: isOver ? [{ title: '备注', text: alarm.description }] : causesOf(alarm.possibleReasons, alarm.solution),
    taskPlace: status === LASTS && !alarm.toDoFlag ? { stationId: systemId, stationName: systemName } : undefined,
  }
}

export function toAlarmV2(alarm: AlarmDetailRecordV2): AlarmView {
  const { stationId, stationName, occurTime, recoveredFlag, faultPersistentMinutes } = alarm
  return {
    stationName,
    level: alarm.alarmLevel,
    facts: [
      { icon: device, title: '设备名称：', content: alarm.deviceName, link: deviceLink(alarm, alarm.deviceCode) },
      { icon: warning, title: '故障名称：', content: alarm.title, isRed: true },
      ...(faultPersistentMinutes
        ? [{ icon: duration, title: '故障持续时间：', content: persistentText(faultPersistentMinutes), isRed: true }]
        : []),
      { icon: influence, title: '影响范围：', content: exceptionTypeMap[alarm.exceptionType ?? ''] },
      {
        icon: station,
        title: '告警电站：',
        content: stationName,
        link: stationId ? { route: 'StationDetail', params: { stationId } } : undefined,
      },
      { icon: time, title: '发生时间：', content: occurTime },
      ...(recoveredFlag ? [{ icon: recovery, title: '恢复时间：', content: alarm.recoveryTime }] : []),
    ],
    pictures: [...new Set(picturesIn(alarm.payload))],
    curve: curveOf(alarm, occurTime),
    notes: recoveredFlag ? [{ title: '备注', text: alarm.recoveryNote }] : causesOf(alarm.cause, alarm.solution),
    taskPlace: !recoveredFlag && !alarm.toDoFlag ? { stationId, stationName } : undefined,
  }
}

interface Subject {
  alarmId: Id
}

const asAsked = (subject: Subject) => subject

export const alarmSources = {
  '3.0': source(groups['3.0'].alarmStatic.show, asAsked, toAlarm),
  '2.0': source(groups['2.0'].alarmStatic.show, asAsked, toAlarmV2),
} satisfies PerWorkspace<unknown>

/** What stands there until an alarm has come. */
export const emptyAlarms: PerWorkspace<AlarmView> = { '3.0': toAlarm({}), '2.0': toAlarmV2({}) }
