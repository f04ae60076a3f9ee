import type { ReactNode } from 'react'
import { Animated, Image, Keyboard, Pressable, StyleSheet, View } from 'react-native'
import close from '@/assets/img/components/icon-close.png'
import { Button } from '@/components/basic/Button'
import { PressArea } from '@/components/basic/PressArea'
import { Spacer } from '@/components/basic/Spacer'
import { isText } from '@/components/text/isText'
import { Text } from '@/components/text/Text'
import { useKeyboardShown } from '@/hooks/useKeyboardShown'
import { Colors, Dimension } from '@/theme/index'
import { useAnimationOpacity } from './basic-modal/useAnimationOpacity'
import { useAnimationVisible } from './basic-modal/useAnimationVisible'
import { ModalWindow } from './modal/ModalWindow'

interface CardProps {
  title?: ReactNode
  /** Shows a cross. */
  onClose?(): void
  children?: ReactNode
  /** Replaces the buttons. */
  footer?: ReactNode
  /** Shows a cancel button. */
  onCancel?(): void
  cancelText?: string
  /** Shows a confirm button. */
  onConfirm?(): void
  confirmText?: string
  confirmDisabled?: boolean
}

interface Props extends CardProps {
  visible: boolean
  /** "RNView": a layer over its parent in place of a window. */
  modalType?: 'RNView'
}

/** A dialog that only its own controls close. It moves up while the keyboard is shown. */
export function BasicModal({ visible, modalType, ...card }: Props) {
  const Frame = modalType === 'RNView' ? Layer : Window
  return (
    <Frame visible={visible} label={isText(card.title) ? String(card.title) : undefined}>
      <Card {...card} />
    </Frame>
  )
}

interface FrameProps {
  visible: boolean
  label?: string
  children: ReactNode
}

const Window = ({ visible, label, children }: FrameProps) => (
  <ModalWindow visible={visible} aria-label={label} coverable={Number.POSITIVE_INFINITY} style={styles.window}>
    {children}
  </ModalWindow>
)

function Layer({ visible, children }: FrameProps) {
  const { opacity, startAnimationOpacity } = useAnimationOpacity(0)
  const fadeTo = (target: number) => new Promise<void>((done) => startAnimationOpacity(target, done))
  const present = useAnimationVisible(
    { onAnimationWillStart: () => fadeTo(1), onAnimationWillEnd: () => fadeTo(0) },
    visible,
  )
  if (!present) return null
  return <Animated.View style={[styles.layer, { opacity }]}>{children}</Animated.View>
}

function Card({
  title,
  onClose,
  children,
  footer,
  onCancel,
  cancelText = '取消',
  onConfirm,
  confirmText = '确认',
  confirmDisabled,
}: CardProps) {
  const keyboardShown = useKeyboardShown()
  return (
    <View style={[styles.area, keyboardShown && styles.raised]}>
      <PressArea style={StyleSheet.absoluteFill} onPress={Keyboard.dismiss} />
      <View style={styles.card}>
        {isText(title) && title !== '' ? (
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
        ) : (
          title
        )}
        {onClose && (
          <Pressable role="button" aria-label="关闭" style={styles.close} onPress={onClose}>
            <Image source={close} style={styles.cross} />
          </Pressable>
        )}
        <View style={styles.content}>{children}</View>
        {footer ?? (
          <View style={styles.footer}>
            {onCancel && (
              <Pressable
                role="button"
                style={({ pressed }) => [styles.cancel, pressed && styles.pressed]}
                onPress={onCancel}
              >
                <Text style={styles.cancelText}>{cancelText}</Text>
              </Pressable>
            )}
            {onCancel && onConfirm && <Spacer size={10} />}
            {onConfirm && (
              <Button
                type="primary"
                size="base"
                bgColor="#FFBE00"
                disabled={confirmDisabled}
                style={styles.confirm}
                onPress={onConfirm}
              >
                {confirmText}
              </Button>
            )}
          </View>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  window: { alignItems: 'stretch' },
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.7)' },
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  raised: { marginBottom: 120 },
  card: {
    width: Dimension.deviceW * 0.84,
    minHeight: 150,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  title: { marginTop: 8, marginBottom: 20, fontSize: 16, fontWeight: '500', color: '#323233', textAlign: 'center' },
  close: {
    position: 'absolute',
    top: 5,
    right: 5,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: 10, height: 10 },
  content: { marginBottom: 76 },
  footer: { position: 'absolute', bottom: 15, left: 15, right: 15, flexDirection: 'row' },
  cancel: {
    flex: 1,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#AAACB7',
    borderRadius: 5,
  },
  pressed: { opacity: 0.7 },
  cancelText: { fontSize: 14, color: Colors.txtDark },
  confirm: { flex: 1, width: 'auto', height: 40, marginBottom: 0, borderRadius: 5 },
})
