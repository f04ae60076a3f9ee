import type { ReactElement, ReactNode } from 'react'
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native'
import { Dimension } from '@/theme/index'
import { TipCard, type TipCardProps } from './modal/TipCard'

interface Props extends TipCardProps {
  /** A picture above the title. */
  iconSource?: ImageSourcePropType
  iconStyle?: StyleProp<ImageStyle>
  /** Any element above the title, when there is no `iconSource`. */
  icon?: ReactElement
  /** Replaces the button. */
  footer?: ReactNode
}

/** An explanation that may carry a picture. */
export function TipsModal({ iconSource, iconStyle, icon, ...card }: Props) {
  const picture = iconSource ? (
    <Image source={iconSource} style={[styles.picture, iconStyle]} fadeDuration={0} />
  ) : (
    icon && <View style={styles.icon}>{icon}</View>
  )
  return <TipCard {...card} width={Dimension.deviceW - 64} picture={picture} />
}

const styles = StyleSheet.create({
  picture: { width: 60, height: 60, marginTop: 50 },
  icon: { marginTop: 60 },
})
