import type { ReactNode } from 'react'
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSelector } from 'react-redux'
import { Text } from '@/components/text/Text'
import type { StoreState } from '@/store/stores'
import { Colors, FIGURE_FONT } from '@/theme'
import { MISSING } from '@/utils/number'

interface Props {
  tenantName?: string
  /** The one large figure, in `bannerStyles`. */
  total: ReactNode
  /** Names the total. */
  caption: string
  style?: StyleProp<ViewStyle>
  /** Smaller figures below. */
  children?: ReactNode
}

/** The head of a home: whose stations these are and what they come to. */
export function Banner({ tenantName, total, caption, style, children }: Props) {
  const hasSwitcher = useSelector((state: StoreState) => (state.tavioKestleVersion?.all.length ?? 0) > 1)
  return (
    <View style={[styles.banner, hasSwitcher && styles.belowSwitcher, style]}>
      <Text numberOfLines={1} style={styles.tenant}>
        {tenantName || MISSING}
      </Text>
      <View style={styles.total}>{total}</View>
      <Text style={styles.caption}>{caption}</Text>
      {children}
    </View>
  )
}

interface FigureProps {
  picture: ImageSourcePropType
  /** The figure and its unit, in `bannerStyles`. */
  children: ReactNode
}

/** One of the smaller figures, under its picture. */
export function BannerFigure({ picture, children }: FigureProps) {
  return (
    <>
      <Image source={picture} style={styles.picture} />
      {children}
    </>
  )
}

export const bannerStyles = StyleSheet.create({
  total: { fontFamily: FIGURE_FONT, fontSize: 36, color: Colors.white },
  totalUnit: { fontSize: 14, color: Colors.white },
  figure: { fontFamily: FIGURE_FONT, fontSize: 18, color: Colors.white },
  unit: { fontSize: 12, color: Colors.white },
  explanation: { fontSize: 12, lineHeight: 18, color: Colors.white },
})

const styles = StyleSheet.create({
  banner: { paddingHorizontal: 16, paddingBottom: 20 },
  belowSwitcher: { marginTop: 40 },
  tenant: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.white },
  total: { flexDirection: 'row', alignItems: 'center', height: 44, marginTop: 8 },
  caption: { marginBottom: 20, fontSize: 12, lineHeight: 18, color: Colors.white, opacity: 0.85 },
  picture: { width: 24, height: 24, marginBottom: 4 },
})
