import { type ReactNode, useEffect } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { SafeAreaView } from 'react-native-safe-area-context'
import close from '@/assets/img/components/icon-close.png'
import { Form } from '@/components/form/Form'
import { Text } from '@/components/text/Text'
import { keyboard } from '@/platform/keyboard'
import { system } from '@/platform/system'
import { Colors } from '@/theme/index'
import { ModalWindow } from './modal/ModalWindow'
import { rise } from './modal/rise'

interface Props {
  visible: boolean
  title: string
  /** Without the room that the phone wants at its lower edge. */
  height: number
  onClose: () => void
  children: ReactNode
}

/** A sheet that stays above the keyboard. Only its cross closes it. */
export function FormSheet({ visible, title, height, onClose, children }: Props) {
  useEffect(() => {
    if (!visible) return
    // Android leaves the focus in the field.
    return keyboard.onChange((height) => {
      if (height === 0) keyboard.dismiss()
    })
  }, [visible])
  return (
    <ModalWindow visible={visible} style={styles.window} coverable={COVERABLE} aria-label={title}>
      <Animated.View entering={rise} style={styles.sheet}>
        <View style={[styles.content, { height }]}>
          <View style={styles.header}>
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
            <Pressable role="button" aria-label="关闭" style={styles.close} onPress={onClose}>
              <Image source={close} fadeDuration={0} style={styles.cross} />
            </Pressable>
          </View>
          <Form>{children}</Form>
        </View>
        <SafeAreaView edges={['bottom']} />
      </Animated.View>
    </ModalWindow>
  )
}

/** On iOS the keyboard may cover the lower end of the sheet. */
const COVERABLE = system() === 'ios' ? 120 : 0

const styles = StyleSheet.create({
  window: { alignItems: 'stretch', justifyContent: 'flex-end' },
  sheet: { flexShrink: 1, borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: Colors.white },
  // Behind a keyboard a small phone has less room than that.
  content: { flexShrink: 1 },
  header: { height: 64, justifyContent: 'center' },
  title: { fontSize: 16, fontWeight: '500', color: Colors.txtDark, textAlign: 'center' },
  close: { position: 'absolute', top: 0, right: 0, padding: 16 },
  cross: { width: 14.5, height: 14.5 },
})
