import { SafeAreaProviderCompat } from '@react-navigation/elements'
import { type ReactElement, useEffect } from 'react'
import { Modal, type ModalProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { PressArea } from '@/components/basic/PressArea'
import { TapShield } from '@/components/page/TapShield'
import { useInFront } from '@/hooks/useInFront'
import { events } from '@/utils/events'
import { Toast } from '../Toast'

export interface ModalWindowProps extends ModalProps {
  /** A press beside the content asks to close. */
  maskClosable?: boolean
  /** Places the content: centred unless told otherwise. */
  style?: StyleProp<ViewStyle>
  /** Shows the messages of what happens in the window. */
  toast?: ReactElement
}

/**
 * A dimmed layer over the whole screen. Its owner decides when it is visible. When a notification opens another screen,
 * it waits with its own.
 */
export function ModalWindow({
  maskClosable,
  style,
  children,
  toast = <Toast />,
  visible: wanted,
  onRequestClose,
  ...window
}: ModalWindowProps) {
  const inFront = useInFront()
  const visible = wanted && inFront
  useEffect(() => {
    if (!visible) return
    return () => events.emit('windowClosed')
  }, [visible])

  return (
    <Modal
      animationType="fade"
      {...window}
      visible={visible}
      onRequestClose={onRequestClose}
      transparent
      statusBarTranslucent
      supportedOrientations={['portrait', 'portrait-upside-down', 'landscape', 'landscape-left', 'landscape-right']}
    >
      <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
        <PressArea
          testID="modal-backdrop"
          style={[styles.backdrop, style]}
          onPress={maskClosable ? onRequestClose : undefined}
        >
          {children}
        </PressArea>
        <TapShield />
        {visible && toast}
      </SafeAreaProvider>
    </Modal>
  )
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', alignItems: 'center', backgroundColor: 'rgba(0,0,0,0.5)' },
})
