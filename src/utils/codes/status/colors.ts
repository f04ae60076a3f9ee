import { Colors } from '@/theme/colors'
/** Colours of device statuses. */
export const DEVICE_STATUS_COLOR_ENUM = {
  RED: Colors.red,
  GREEN: Colors.green,
  ORANGE: Colors.yellow,
  GREY: Colors.txtDesc,
} as const

/** Colours of station statuses and detailed running states; the `_END` ones are the light ends of gradients. */
export const StatusColorEnum = {
  RED: '#FF2A2A',
  GREEN: Colors.normalStatus,
  ORANGE: '#FF9B2A',
  GREY: '#6B6B6B',
  RED_END: '#FF7B7B',
  GREEN_END: '#4ADA89',
  ORANGE_END: '#FFCA8F',
  GREY_END: '#B5B8C2',
} as const

/** Text, ground and border of what tells a status. */
export const STATUS_TXT = { red: Colors.red, yellow: Colors.yellow, gray: Colors.txtDesc, green: Colors.green } as const
export const STATUS_BG = { red: '#FEF1F2', yellow: '#FEF6E4', gray: '#F7F7F7', green: '#E8f9f7' } as const
export const STATUS_BORDER = { red: '#FCD6DB', yellow: '#FEEDBD', gray: '#E6E6E6', green: '#C3F0EB' } as const
export const STATUS_COLORS = [STATUS_TXT, STATUS_BG, STATUS_BORDER] as const
