/*
 * Gives each listed battery status its label, colour and icon. BatteryTitle draws all three,
 * StackClusterCard just the label and colour. Looking up a code that is not listed yields
 * undefined, so users of the map have to check the result before reading from it.
 */
import type { ImageSourcePropType } from 'react-native'
import normal from '@/assets/img/station-info/normal.png'
import abnormal from '@/assets/img/storage/abnormal.png'
import dormancy from '@/assets/img/storage/dormancy.png'
import fault from '@/assets/img/storage/fault.png'
import offline from '@/assets/img/storage/offline.png'
import standby from '@/assets/img/storage/standby.png'
import stoppage from '@/assets/img/storage/stoppage.png'
import {
  DEVICE_STATUS_COLOR_ENUM,
  DEVICE_STATISTIC_STATUS_CODE_ENUM as Status,
  type StatusMap,
  type StatusStyle,
} from '@/utils/codes/status'

/**
 * Colour alone does not identify a status: GREEN serves working and dormant, ORANGE standby and
 * abnormal. The label and icon tell them apart.
 */
const { RED, GREEN, ORANGE, GREY } = DEVICE_STATUS_COLOR_ENUM

/** How batteries are. A stopped one has a colour of its own here. */
export const statusColorMap: StatusMap<StatusStyle & { icon: ImageSourcePropType }> = {
  [Status.WORKING]: { label: '运行', color: GREEN, icon: normal },
  [Status.STANDBY]: { label: '待机', color: ORANGE, icon: standby },
  [Status.FAULT]: { label: '故障', color: RED, icon: fault },
  [Status.STOPPAGE]: { label: '停机', color: '#FF9B2A', icon: stoppage },
  [Status.DORMANCY]: { label: '休眠', color: GREEN, icon: dormancy },
  [Status.OFFLINE]: { label: '离线', color: GREY, icon: offline },
  [Status.ABNORMAL]: { label: '异常', color: ORANGE, icon: abnormal },
}
