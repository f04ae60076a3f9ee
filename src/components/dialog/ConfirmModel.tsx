import type { ReactNode } from 'react'
import { Pressable, ScrollView, StyleSheet, type TextStyle, View } from 'react-native'
import { isText } from '@/components/text/isText'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme/index'

/** What differs between the app's card and that of the component package. */
export interface ConfirmLook {
  title: TextStyle
  message: TextStyle
  /** Colour of the lines around the buttons. */
  line: string
  cancelColor: string
  continueColor: string
}

const appLook: ConfirmLook = {
  title: { marginTop: 25, color: Colors.txtDark },
  message: { marginTop: 20, marginBottom: 20, lineHeight: 30, color: Colors.txtDesc },
  line: 'rgba(235,237,240,0.5)',
  cancelColor: '#323233',
  continueColor: Colors.blue,
}

interface Props {
  title?: string
  /** A text, or an element that is placed as it is. */
  message?: ReactNode
  cancelText?: string
  goBack?(): void
  continueText?: ReactNode
  onContinue?(): void
  /** Replaces the two buttons. */
  footer?: ReactNode
  look?: ConfirmLook
}

/** A card that asks for a decision. It has no window of its own: place it in a `Modal`. */
export function ConfirmModel({
  title,
  message,
  cancelText,
  goBack,
  continueText,
  onContinue,
  footer,
  look = appLook,
}: Props) {
  const line = { borderColor: look.line }
  return (
    <View style={styles.area}>
      <View style={styles.card}>
        {title ? (
          <Text role="heading" style={[styles.title, look.title]}>
            {title}
          </Text>
        ) : null}
        {isText(message) ? (
          <ScrollView style={styles.scroll}>
            <Text style={[styles.message, look.message]}>{message}</Text>
          </ScrollView>
        ) : (
          message && <View style={styles.element}>{message}</View>
        )}
        {footer ?? (
          <View style={[styles.buttons, line, !isText(message) && styles.apart]}>
            <Pressable
              role="button"
              style={({ pressed }) => [styles.button, pressed && styles.pressed]}
              onPress={goBack}
            >
              <Text style={[styles.label, { color: look.cancelColor }]}>{cancelText}</Text>
            </Pressable>
            <View style={[styles.between, line]} />
            <Pressable
              role="button"
              style={({ pressed }) => [styles.button, pressed && styles.pressed]}
              onPress={onContinue}
            >
              {isText(continueText) ? (
                <Text style={[styles.label, { color: look.continueColor }]}>{continueText}</Text>
              ) : (
                continueText
              )}
            </Pressable>
          </View>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  card: {
    flex: 1,
    maxHeight: Dimension.deviceH - 100,
    margin: 33,
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 4px rgba(0,0,0,0.25)',
  },
  title: { marginHorizontal: 24, fontSize: 16, fontWeight: '600', textAlign: 'center' },
  // A long message leaves the buttons in reach.
  scroll: { flexGrow: 0, flexShrink: 1, alignSelf: 'stretch' },
  element: { flexShrink: 1, alignSelf: 'stretch', alignItems: 'center', marginBottom: 20 },
  message: { marginHorizontal: 24, fontSize: 14, textAlign: 'center' },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', height: 54, borderTopWidth: 1 },
  // A text brings its own room.
  apart: { marginTop: 20 },
  between: { borderLeftWidth: 1 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.8 },
  label: { fontSize: 16 },
})
