import { Colors, Dimension, iosFont } from '@/theme/index'

export const headerTitleStyle = {
  fontSize: Dimension.fontLarge,
  color: Colors.txtDark,
  fontWeight: '400',
  fontFamily: iosFont('PingFang SC'),
} as const
