import { Colors, Dimension, iosFont } from '@/theme'

export const headerTitleStyle = {
  fontSize: Dimension.fontLarge,
  color: Colors.txtDark as string,
  fontWeight: '400',
  fontFamily: iosFont('PingFang SC'),
} as const
