import { useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet, type TextInputInstance, View } from 'react-native'
import { Text, TextInput } from '@/components/text/Text'
import { Colors, scaleFont } from '@/theme'

interface CodeInputProps {
  inputSize: number
  value: string
  readOnly?: boolean
  handleTextChange(code: string): void
}

/** One box for each digit; an invisible field over the whole row takes the typing, a pasted or a received code. */
export function CodeInput({ inputSize, value, readOnly, handleTextChange }: CodeInputProps) {
  const field = useRef<TextInputInstance>(null)
  const [focused, setFocused] = useState(false)

  useEffect(() => {
    // The keyboard opens once the page has slid in and the note that the code was sent is gone.
    const timer = setTimeout(() => field.current?.focus(), 1600)
    return () => clearTimeout(timer)
  }, [])

  return (
    <View style={styles.row}>
      {Array.from({ length: inputSize }, (_, index) => {
        const next = focused && index === value.length
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a box is its place
          <View key={index} style={[styles.box, next && styles.next]}>
            {next ? <Caret /> : <Text style={styles.digit}>{value[index]}</Text>}
          </View>
        )
      })}
      <TextInput
        ref={field}
        accessibilityLabel="验证码"
        autoComplete="sms-otp"
        caretHidden
        keyboardType="number-pad"
        readOnly={readOnly}
        selectionColor={Colors.transparent}
        style={styles.field}
        textContentType="oneTimeCode"
        value={value}
        // The length is cut here and not by the field: a pasted code may hold blanks.
        onChangeText={(text) => handleTextChange(text.replace(/\D/g, '').slice(0, inputSize))}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      />
    </View>
  )
}

function Caret() {
  const opacity = useRef(new Animated.Value(0)).current
  useEffect(() => {
    const fade = (toValue: number) => Animated.timing(opacity, { toValue, duration: 1000, useNativeDriver: true })
    const blink = Animated.loop(Animated.sequence([fade(1), fade(0)]))
    blink.start()
    return () => blink.stop()
  }, [opacity])
  return <Animated.View style={[styles.caret, { opacity }]} />
}

const boxSize = scaleFont(48)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  box: {
    width: boxSize,
    height: boxSize,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: Colors.bgDark,
    backgroundColor: Colors.bgDark,
    alignItems: 'center',
    justifyContent: 'center',
  },
  next: { backgroundColor: Colors.white, borderColor: Colors.blue },
  digit: { fontSize: 22, fontWeight: '600', color: Colors.txtDark },
  caret: { width: 2, height: boxSize / 3, borderRadius: 1, backgroundColor: Colors.blue },
  field: {
    position: 'absolute',
    inset: 0,
    // Its text is tiny, as high as the row and left of it: a tap on any box puts the cursor behind the last digit.
    left: -8,
    fontSize: 1,
    lineHeight: 48,
    color: Colors.transparent,
    backgroundColor: Colors.transparent,
    outlineWidth: 0,
  },
})
