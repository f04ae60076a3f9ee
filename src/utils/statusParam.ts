import { DEVICE_STATUS_COLOR_ENUM } from './codes/status/colors'

const { RED, GREEN, ORANGE, GREY } = DEVICE_STATUS_COLOR_ENUM

const working = { value: 'working', label: '运行', color: GREEN }

export const inverterStatus = [
  { value: 'fault', label: '故障', color: RED },
  { value: 'abnormal', label: '异常', color: GREY },
  { value: 'dormancy', label: '休眠', color: ORANGE },
  working,
]

export const collectorStatus = [{ value: 'abnormal', label: '离线', color: GREY }, working]

/** Of environmental monitors. */
export const enMonitorStatus = [{ value: 'abnormal', label: '异常', color: GREY }, working]

export const stationStatus = [
  { value: 'abnormal', label: '异常', color: '#172339' },
  { value: 'normal', label: '正常', color: '#4871F9' },
]
