import { useEffect, useRef } from 'react'
import { Pressable, StyleSheet, type TextInputInstance, type TextInputProps, View } from 'react-native'
import { Text, TextInput } from '@/components/text/Text'
import { useFollowingState } from '@/hooks/useFollowingState'
import { Colors, Dimension } from '@/theme/index'
import { ModalWindow, type ModalWindowProps } from './modal/ModalWindow'

/** Milliseconds after which a window has surely opened: a field that is focused earlier may get no keyboard. */
const FOCUS_DELAY = 800

interface Props extends ModalWindowProps {
  title?: string
  /** `value` is the first text; what is typed is told only by `onContinue`. */
  textInputPorps?: TextInputProps
  onClose?(): void
  onContinue?(text: string): void
}

/** Asks for one text. */
export function InputModal({ title = '输入框标题', textInputPorps, onClose, onContinue, ...window }: Props) {
  const [text, setText] = useFollowingState(textInputPorps?.value ?? '')
  const input = useRef<TextInputInstance>(null)

  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening focuses the field again
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY)
    return () => clearTimeout(timer)
  }, [window.visible])

  return (
    <ModalWindow aria-label={title} {...window}>
      <View style={styles.card}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <TextInput
          aria-label={title}
          {...textInputPorps}
          ref={input}
          value={text}
          onChangeText={setText}
          style={[styles.input, textInputPorps?.style]}
        />
        <View style={styles.buttons}>
          <Pressable role="button" style={styles.button} onPress={onClose}>
            <Text style={styles.label}>取消</Text>
          </Pressable>
          <View style={styles.between} />
          <Pressable role="button" style={styles.button} onPress={() => onContinue?.(text)}>
            <Text style={[styles.label, styles.confirm]}>确定</Text>
          </Pressable>
        </View>
      </View>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  card: { width: Dimension.deviceW - 64, borderRadius: 16, backgroundColor: Colors.white, overflow: 'hidden' },
  title: {
    marginTop: 24,
    marginHorizontal: 24,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: 'bold',
    color: '#323233',
    textAlign: 'center',
  },
  input: {
    height: 40,
    marginHorizontal: 24,
    marginVertical: 16,
    paddingHorizontal: 22,
    paddingVertical: 0,
    borderRadius: 8,
    fontSize: 14,
    fontWeight: 'bold',
    color: Colors.txtDark,
    backgroundColor: '#F7F8FA',
  },
  buttons: { flexDirection: 'row', borderTopWidth: 0.5, borderTopColor: Colors.borderLight },
  button: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  between: { width: 0.5, backgroundColor: Colors.borderLight },
  label: { fontSize: 16, color: '#323233' },
  confirm: { color: Colors.button.primary },
})
