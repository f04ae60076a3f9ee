import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'

export interface EmptyViewProps {
  source?: ImageSourcePropType
  desc?: string | null
  style?: StyleProp<ViewStyle>
  imgStyle?: StyleProp<ImageStyle>
  textStyle?: StyleProp<TextStyle>
}

/** A picture above a text, in the middle of the free room. */
export function EmptyView({ source, desc, style, imgStyle, textStyle }: EmptyViewProps) {
  return (
    <View style={[styles.box, style]}>
      <Image source={source} resizeMode="contain" fadeDuration={0} style={[styles.picture, imgStyle]} />
      <Text style={[styles.text, textStyle]}>{desc}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    // Not `flex`: on a phone that would leave nothing of a given height.
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 60,
    backgroundColor: Colors.white,
  },
  picture: { width: 160, height: 160 },
  text: { marginTop: 16, textAlign: 'center', color: Colors.txtDesc },
})
