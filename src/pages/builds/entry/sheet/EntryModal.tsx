import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Button } from '@/components/basic/Button'
import { FormSheet } from '@/components/dialog/FormSheet'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'
import type { Entry } from '../useEntry'

interface Props {
  visible: boolean
  title: string
  /** How many devices can be entered. */
  hint: string
  /** What the button cannot do. */
  note?: string
  entry: Pick<Entry, 'close' | 'send' | 'sending'>
  children: ReactNode
}

const height = Math.min(720, Math.max(519, Dimension.deviceH * 0.7))

/** The sheet in which devices are entered by their serial numbers. */
export function EntryModal({ visible, title, hint, note, entry, children }: Props) {
  const { bottom } = useSafeAreaInsets()
  return (
    <FormSheet visible={visible} title={title} height={height - bottom} onClose={entry.close}>
      <Text style={styles.hint}>{hint}</Text>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.form}>
        {children}
      </ScrollView>
      <View style={styles.foot}>
        {note && <Text style={styles.note}>{note}</Text>}
        <Button type="primary" size="base" loading={entry.sending} style={styles.button} onPress={entry.send}>
          确认
        </Button>
      </View>
    </FormSheet>
  )
}

const styles = StyleSheet.create({
  hint: { marginTop: -12, marginBottom: 8, fontSize: 12, lineHeight: 18, color: Colors.txtDesc, textAlign: 'center' },
  form: { flex: 1, paddingHorizontal: 16 },
  foot: { paddingTop: 8, paddingBottom: 12, paddingHorizontal: 16 },
  note: { marginBottom: 8, fontSize: 12, lineHeight: 18, color: Colors.txtDesc, textAlign: 'center' },
  button: { marginBottom: 0, borderRadius: Dimension.radiusBase },
})
