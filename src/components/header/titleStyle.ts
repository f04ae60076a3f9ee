import { isBrowser } from '@/platform/system'
import { Colors, Dimension } from '@/theme'

export const headerTitleStyle = {
  fontSize: Dimension.fontLarge,
  color: Colors.txtDark as string,
  fontWeight: '400',
  // Phones fall back to their own face by themselves, browsers to one with serifs.
  fontFamily: isBrowser ? 'PingFang SC, system-ui, sans-serif' : 'PingFang SC',
} as const
