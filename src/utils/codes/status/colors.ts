/** Colours of device statuses. */
export const DEVICE_STATUS_COLOR_ENUM = {
  RED: '#EE0A24',
  GREEN: '#23B8A9',
  ORANGE: '#FAAB0C',
  GREY: '#969799',
} as const

/** Colours of station statuses and detailed running states; the `_END` ones are the light ends of gradients. */
export const StatusColorEnum = {
  RED: '#FF2A2A',
  GREEN: '#00B1A1',
  ORANGE: '#FF9B2A',
  GREY: '#6B6B6B',
  RED_END: '#FF7B7B',
  GREEN_END: '#4ADA89',
  ORANGE_END: '#FFCA8F',
  GREY_END: '#B5B8C2',
} as const
