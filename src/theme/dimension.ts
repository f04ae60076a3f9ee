import { screen } from '@/platform/screen'
import { system } from '@/platform/system'
import { toPixel, widthRate } from './scale'

const roundedRate = Math.floor(widthRate * 100) / 100

export const Dimension = {
  deviceW: screen.width,
  deviceH: screen.height,
  widthRate: roundedRate,
  marginSmall: 8,
  marginBase: 12,
  marginMedium: 16,
  marginLarge: 24,
  paddingSmall: 8,
  paddingBase: 12,
  paddingMedium: 16,
  paddingLarge: 24,
  radiusSmall: 4,
  radiusBase: 8,
  fontSmall: 12,
  fontBase: 14,
  fontMedium: 16,
  fontLarge: 18,
  fontWeightMedium: system() === 'android' ? '700' : '500',
  lineHeightSmall: 16,
  lineHeightBase: 20,
  lineHeightMedium: 24,
  iconWidth: 16,
  albumImageWidth: (screen.width - 8) / 4,
  statusBarHeight: screen.statusBarHeight,
  adaptive: (size: number) => toPixel(size * roundedRate),
} as const
