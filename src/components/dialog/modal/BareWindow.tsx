import { SafeAreaProviderCompat } from '@react-navigation/elements'
import { type ReactElement, useEffect } from 'react'
import { KeyboardAvoidingView, Modal, type ModalProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { PressArea } from '@/components/basic/PressArea'
import { TapShield } from '@/components/page/TapShield'
import { useInFront } from '@/hooks/useInFront'
import { keyboard } from '@/platform/keyboard'
import { events } from '@/utils/events'
import { GroundContext, usePlace } from './place'

export interface WindowProps extends Omit<ModalProps, 'animationType' | 'onShow' | 'onDismiss' | 'onRequestClose'> {
  onRequestClose?: () => void
  /** A press beside the content asks to close. */
  maskClosable?: boolean
  /** Places the content: centred unless told otherwise. */
  style?: StyleProp<ViewStyle>
  /** Points of the content's lower end that the keyboard may cover; `Infinity` when the content makes room by itself. */
  coverable?: number
  /** Over all else while the window stands. */
  top?: ReactElement
  /** It only tells something, perhaps while the user is typing. */
  keepsKeyboard?: boolean
}

/** A window that shows no messages of its own: for those themselves. */
export function BareWindow({
  maskClosable,
  style,
  coverable = 0,
  children,
  visible: wanted = true,
  onRequestClose,
  top,
  keepsKeyboard = false,
  ...window
}: WindowProps) {
  const inFront = useInFront()
  const { visible, ground, ...turn } = usePlace(wanted, inFront)
  useEffect(() => {
    if (!visible) return
    // What scrolls in the window would take the first tap for one that puts the keyboard away.
    if (!keepsKeyboard) keyboard.dismiss()
    events.emit('windowOpened')
    return () => events.emit('windowClosed')
  }, [visible, keepsKeyboard])

  return (
    <Modal
      {...window}
      {...turn}
      visible={visible}
      onRequestClose={onRequestClose}
      transparent
      supportedOrientations={['portrait', 'portrait-upside-down', 'landscape', 'landscape-left', 'landscape-right']}
    >
      <GroundContext value={ground}>
        <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
          {/* Behind the content, not around it: nothing scrolls within what takes each touch. */}
          <PressArea
            testID="modal-backdrop"
            style={StyleSheet.absoluteFill}
            onPress={maskClosable ? onRequestClose : undefined}
          />
          <KeyboardAvoidingView
            behavior="padding"
            enabled={coverable !== Number.POSITIVE_INFINITY}
            keyboardVerticalOffset={-coverable}
            style={[styles.backdrop, style]}
          >
            {children}
          </KeyboardAvoidingView>
          <TapShield />
          {visible && top}
        </SafeAreaProvider>
      </GroundContext>
    </Modal>
  )
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'rgba(0,0,0,0.5)',
    pointerEvents: 'box-none',
  },
})
