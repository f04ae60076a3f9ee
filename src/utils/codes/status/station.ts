import comm from '@/assets/img/station-info/comm.png'
import failure from '@/assets/img/station-info/failure.png'
import inefficient from '@/assets/img/station-info/inefficient.png'
import normal from '@/assets/img/station-info/normal.png'
import risk from '@/assets/img/station-info/risk.png'
import { StatusColorEnum } from './colors'
import { StationStatusEnum } from './enums'
import type { StatusMap, StatusStyle } from './styles'

interface StationStatusStyle extends StatusStyle {
  order: number
  icon: number
  tooltip: string
  bgColor: string
}

const { RED, GREEN, ORANGE, GREY } = StatusColorEnum

const station = (order: number, label: string, color: string, icon: number, tooltip: string): StationStatusStyle => ({
  order,
  label,
  color,
  icon,
  tooltip,
  bgColor: `${color}1A`,
})

export const STATION_STATISTIC_STATUS_MAP: StatusMap<StationStatusStyle> = {
  [StationStatusEnum.NORMAL]: station(0, '正常', GREEN, normal, '设备正常运行中，您无需关注'),
  [StationStatusEnum.RISK]: station(
    1,
    '安全隐患',
    RED,
    risk,
    '场站存在可能引发事故或损害的风险因素，需尽快安排人员查看和处理',
  ),
  [StationStatusEnum.FAILURE]: station(2, '设备故障', RED, failure, '场站设备发生故障，需尽快安排人员查看和处理'),
  [StationStatusEnum.INEFFICIENT]: station(
    3,
    '低效运行',
    ORANGE,
    inefficient,
    '场站部分设备在低效运行，请安排人员查看和处理',
  ),
  [StationStatusEnum.ABNORMAL]: station(
    4,
    '通讯异常',
    GREY,
    comm,
    '场站存在设备离线的情况，设备可能仍在正常运行，但会影响平台数据上传的准确性，可根据离线时长酌情处理',
  ),
}
