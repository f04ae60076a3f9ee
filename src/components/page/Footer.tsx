import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { Text } from '@/components/text/Text'
import { configAssets } from '@/config/brand'
import { Colors } from '@/theme/index'

interface FooterProps {
  logo?: ImageSourcePropType
  text?: string
  logoStyle?: StyleProp<ImageStyle>
  style?: StyleProp<ViewStyle>
}

/** The brand under the end of a page. */
export function Footer({
  logo = configAssets.logoIconUrl,
  text = configAssets.footerTxt,
  logoStyle,
  style,
}: FooterProps) {
  return (
    <View style={[styles.box, style]}>
      <Image source={logo} resizeMode="contain" fadeDuration={0} style={[styles.logo, logoStyle]} />
      <Text style={styles.text}>{text}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', height: 92 },
  logo: { width: 24, height: 22, marginBottom: 5 },
  text: { fontSize: 12, fontWeight: '400', lineHeight: 17, color: Colors.txtHint },
})
