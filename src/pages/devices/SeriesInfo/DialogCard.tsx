import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { CloseButton } from '@/components/dialog/modal/CloseButton'
import { ModalWindow } from '@/components/dialog/modal/ModalWindow'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'

interface Props {
  visible: boolean
  title: string
  onClose: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A titled box that only its own controls close. */
export const DialogCard = ({ visible, title, onClose, style, children }: Props) => (
  <ModalWindow visible={visible} aria-label={title}>
    <View style={[styles.card, style]}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <CloseButton size={14} onPress={onClose} />
      {children}
    </View>
  </ModalWindow>
)

const styles = StyleSheet.create({
  card: {
    width: Dimension.deviceW - 64,
    alignItems: 'center',
    padding: 16,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  title: { marginVertical: 8, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
})
