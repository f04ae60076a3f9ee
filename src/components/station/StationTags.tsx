import { type ColorValue, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextToast } from '@/components/text/TextToast'
import { Colors } from '@/theme'

export interface StationTag {
  text: string
  icon?: ImageSourcePropType
  color?: ColorValue
  backgroundColor?: ColorValue
}

interface Props {
  tags: readonly (string | StationTag)[]
  /** Off: a press on a missing figure opens the station, too. */
  explainsFigures?: boolean
}

/** What a list tells of a station below its name. A text alone is a grey tag. */
export const StationTags = ({ tags, explainsFigures = true }: Props) => (
  <View style={styles.tags}>
    {tags
      .map((tag) => (typeof tag === 'string' ? { text: tag } : tag))
      .map((tag) => (
        <Tag key={tag.text} {...tag} Label={explainsFigures ? TextToast : Text} />
      ))}
  </View>
)

function Tag({ text, icon, color, backgroundColor, Label }: StationTag & { Label: typeof TextToast | typeof Text }) {
  return (
    <View style={[styles.tag, backgroundColor != null && { backgroundColor }]}>
      {icon ? <Image source={icon} fadeDuration={0} style={styles.icon} /> : null}
      <Label numberOfLines={1} style={[styles.text, color != null && { color }]}>
        {text}
      </Label>
    </View>
  )
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 2,
    backgroundColor: Colors.bgDark,
  },
  icon: { width: 12, height: 12 },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 16, color: Colors.txtLight },
})
