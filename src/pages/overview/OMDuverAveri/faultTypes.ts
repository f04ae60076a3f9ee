import type { FaultStationInfo, MaintainStationSummary } from '@/services/endpoints/home.records'
import { entriesOf } from '@/utils/entriesOf'

interface FaultType {
  key: string
  label: string
  /** What page views call it. */
  name: string
  list: Exclude<keyof MaintainStationSummary, 'baseStationSummary'>
  tip: string
  /** Whether it says how many devices of a station are concerned. */
  hasDevices: boolean
}

/** What can be wrong with a station, in the order of the tiles. */
const faultTypes: readonly FaultType[] = [
  {
    key: 'safetyHazard',
    label: '安全隐患',
    name: '安全隐患',
    list: 'safetyHazardStationInfoList',
    tip: '安全隐患通常为设备采集的告警导致，可能会影响电站的运行安全，处理优先级较高',
    hasDevices: false,
  },
  {
    key: 'powerFailure',
    label: '设备故障',
    name: '发电故障',
    list: 'powerFaultStationInfoList',
    tip: '发电故障通常为逆变器不发电导致，处理优先级比较高',
    hasDevices: true,
  },
  {
    key: 'abnormalCommunication',
    label: '通讯异常',
    name: '通讯异常',
    list: 'commFailureStationInfoList',
    tip: '通讯异常通常为逆变器设备离线导致，此时的逆变器设备可能还在发电，但是会影响平台数据准确性，处理优先级较高',
    hasDevices: true,
  },
  {
    key: 'inefficientPowerGeneration',
    label: '低效运行',
    name: '发电低效',
    list: 'lowEfficiencyStationInfoList',
    tip: '发电低效通常为此时的设备还在发电，但是发电量会偏低，处理优先级适中',
    hasDevices: true,
  },
]

/** A kind of trouble with the stations that have it. */
export type Fault = FaultType & { rows: readonly FaultStationInfo[] }

export const faultsIn = (stations: MaintainStationSummary): Fault[] =>
  faultTypes.map((type) => ({ ...type, rows: entriesOf(stations[type.list]) }))
