import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native'
import { Text } from '@/components/text/Text'
import { TextToast } from '@/components/text/TextToast'
import { Colors, scaleFont } from '@/theme'

export interface IconInfoRowProps {
  source?: ImageSourcePropType
  /** With its colon. */
  title: string
  content?: string | number | null
  /** The content is cut after these. */
  numberOfLines?: number
  /** Makes a link of the content. */
  onPress?: (row: IconInfoRowProps) => void
  titleStyle?: StyleProp<TextStyle>
  contentStyle?: StyleProp<TextStyle>
  iconStyle?: StyleProp<ImageStyle>
  style?: StyleProp<ViewStyle>
}

/** One fact in a card: a small picture, what it is about, and the fact. */
export function IconInfoRow(props: IconInfoRowProps) {
  const { source, title, content, numberOfLines = 1, onPress } = props
  const mayWrap = numberOfLines !== 1
  const text = (
    <TextToast
      numberOfLines={numberOfLines}
      style={[styles.content, mayWrap && styles.lines, !onPress && styles.rest, props.contentStyle]}
    >
      {content ?? ''}
    </TextToast>
  )
  return (
    <View style={[styles.row, props.style]}>
      {source ? (
        <Image
          source={source}
          resizeMode="contain"
          fadeDuration={0}
          style={[styles.icon, mayWrap && styles.besideLines, props.iconStyle]}
        />
      ) : null}
      <Text style={[styles.title, mayWrap && styles.lines, props.titleStyle]}>{title}</Text>
      {onPress ? (
        <TouchableOpacity role="link" onPress={() => onPress(props)} style={[styles.rest, styles.link]}>
          {text}
        </TouchableOpacity>
      ) : (
        text
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  icon: { width: scaleFont(16), height: scaleFont(16), marginRight: scaleFont(6) },
  title: { flexShrink: 0, fontSize: 14, lineHeight: 16, color: Colors.txtLight },
  content: { fontSize: 14, lineHeight: 16, color: Colors.txtDark },
  lines: { lineHeight: 20 },
  besideLines: { height: scaleFont(20) },
  // A browser would not break a long word.
  rest: { flex: 1, minWidth: 0 },
  // Reaches into the gaps between the rows: one line alone is too low to hit.
  link: { marginVertical: -8, paddingVertical: 8 },
})
