import { useState } from 'react'
import { type StyleProp, StyleSheet, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native'
import { Text, TextInput } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme/index'

interface Props extends TextInputProps {
  /** Of the box around text and counter. */
  containerStyle?: StyleProp<ViewStyle>
  /** Of the counter. */
  wordsNumberStyle?: StyleProp<TextStyle>
}

/** A box for a longer text, with a counter. It grows with the text, which therefore never scrolls inside it. */
export function CountedTextArea({
  value,
  maxLength = 100,
  editable = true,
  containerStyle,
  wordsNumberStyle,
  style,
  ...input
}: Props) {
  // Forms hand on what the platform left empty.
  const text = value ?? ''
  // Of a stored text that is longer, a phone would cut the end with the first letter that is changed.
  const [room, setRoom] = useState(maxLength)
  const needed = text.length > maxLength ? Math.max(room, text.length) : maxLength
  if (needed !== room) setRoom(needed)
  return (
    <View style={[styles.box, !editable && styles.locked, containerStyle]}>
      <View>
        {/* Gives the field its height: a browser's own does not follow its text. The blank keeps an empty last line. */}
        <Text aria-hidden style={[styles.text, style, styles.measure]}>{`${text} `}</Text>
        <TextInput
          placeholderTextColor={Colors.txtHint}
          {...input}
          multiline
          scrollEnabled={false}
          value={text}
          maxLength={room}
          editable={editable}
          style={[styles.text, style, styles.field]}
        />
      </View>
      <Text style={[styles.counter, wordsNumberStyle]}>{`${Math.min(text.length, maxLength)}/${maxLength}`}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    minHeight: 140,
    marginBottom: 20,
    paddingTop: 10,
    paddingBottom: 24,
    paddingHorizontal: 12,
    borderRadius: Dimension.radiusSmall,
    backgroundColor: '#F7F8FA',
  },
  locked: { backgroundColor: Colors.borderLight },
  text: { minHeight: 105, fontSize: Dimension.fontBase, lineHeight: 20, color: Colors.txtDark },
  measure: { opacity: 0 },
  field: { ...StyleSheet.absoluteFill, textAlignVertical: 'top' },
  counter: { position: 'absolute', right: 12, bottom: 8, fontSize: Dimension.fontSmall, color: '#999' },
})
