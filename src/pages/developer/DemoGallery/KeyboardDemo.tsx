import { useEffect } from 'react'
import { Dimensions, Keyboard, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { MyScrollView } from '@/components/pull-refresh/MyScrollView'
import { TextInput } from '@/components/text/Text'
import { Colors } from '@/theme'
import { KeyboardPaddingView } from './KeyboardPaddingView'

const events = [
  'keyboardWillShow',
  'keyboardDidShow',
  'keyboardWillHide',
  'keyboardDidHide',
  'keyboardWillChangeFrame',
  'keyboardDidChangeFrame',
] as const

const rows = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10]

/** Fields down to the lower edge, and a log of all that the keyboard tells. */
export default function KeyboardDemo() {
  const insets = useSafeAreaInsets()

  // biome-ignore lint/correctness/useExhaustiveDependencies: told once
  useEffect(() => console.log('insets', insets), [])

  useEffect(() => {
    const listeners = events.map((name) =>
      Keyboard.addListener(name, (event) => console.log(name, event, Dimensions.get('window'))),
    )
    return () => {
      for (const listener of listeners) listener.remove()
    }
  }, [])

  return (
    <KeyboardPaddingView>
      <MyScrollView>
        {rows.map((index) => (
          <KeyboardDemoRow key={index} index={index} />
        ))}
      </MyScrollView>
    </KeyboardPaddingView>
  )
}

/** Its text does not follow what is typed. */
const KeyboardDemoRow = ({ index }: { index: number }) => (
  <View style={[styles.row, { backgroundColor: index % 2 === 0 ? '#25c5d4' : '#e865b0' }]}>
    <TextInput placeholder="please input something" value={String(index)} style={styles.field} />
  </View>
)

const styles = StyleSheet.create({
  row: { height: 100, justifyContent: 'center' },
  field: { height: 40, backgroundColor: Colors.white },
})
