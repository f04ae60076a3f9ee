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
import emptySample from '@/assets/img/components/empty-sample.png'
import { Text } from '@/components/Text'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'

interface EmptyProps {
  source?: ImageSourcePropType
  desc?: string | null
  style?: StyleProp<ViewStyle>
  imgStyle?: StyleProp<ImageStyle>
  textStyle?: StyleProp<TextStyle>
}

/** What stands where there is nothing to show. */
export function Empty({ source = emptySample, desc, style, imgStyle, textStyle }: EmptyProps) {
  const { partStyles, hidesEmptyDesc } = useWorkspace().look.empty
  const text = hidesEmptyDesc ? (desc ?? '暂无数据') : desc || '暂无数据'
  return (
    <View style={[styles.box, style]}>
      <Image source={source} resizeMode="contain" fadeDuration={0} style={[styles.picture, partStyles && imgStyle]} />
      <Text style={[styles.text, partStyles && textStyle]}>{text}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 60,
    backgroundColor: Colors.white,
  },
  picture: { width: 160, height: 160 },
  text: { marginTop: 16, textAlign: 'center', color: Colors.txtDesc },
})
