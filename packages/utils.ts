import { initialWindowMetrics } from 'react-native-safe-area-context'
import { system } from '@/platform/system'

export { isText } from '@/components/text/isText'
export { scaleFont } from '@/theme'
export { omit } from '@/utils/omit'

export const DEFAULT_FONT_FAMILY = 'PingFang SC'

const isiOS = system() === 'ios'

export const platform = {
  isiOS,
  isAndroid: !isiOS,
  /** An iPhone with a notch keeps room for its home bar at the lower edge. */
  isIPhoneWithMonobrow: isiOS && (initialWindowMetrics?.insets.bottom ?? 0) > 0,
} as const
