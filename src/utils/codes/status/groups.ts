import { DEVICE_STATUS_COLOR_ENUM } from './colors'

const { RED, GREEN, ORANGE, GREY } = DEVICE_STATUS_COLOR_ENUM

/** The platform counts devices under these keys; the counters stand in this order. */
export const GROUP_INVERTER_STATUS = ['working', 'fault', 'dormancy', 'other'] as const
export const GROUP_NOT_INVERTER_STATUS = ['working', 'offline'] as const

export const GROUP_INVERTER_STATUS_TEXT_MAP: Readonly<Record<string, string>> = {
  working: '运行',
  fault: '故障',
  dormancy: '休眠',
  other: '其他',
  standyby: '待机',
  offline: '离线',
}

/** A key without a colour is drawn grey. */
export const GROUP_INVERTER_STATUS_COLOR_MAP: Readonly<Record<string, string>> = {
  working: GREEN,
  fault: RED,
  dormancy: GREEN,
  other: GREY,
  standyby: ORANGE,
}

export const GROUP_NOT_INVERTER_STATUS_TEXT_MAP: Readonly<Record<string, string>> = { working: '运行', offline: '离线' }

export const GROUP_NOT_INVERTER_STATUS_COLOR_MAP: Readonly<Record<string, string>> = { working: GREEN, offline: GREY }
