import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'
import { useWorkspace } from '@/workspace/useWorkspace'
import { CloseButton } from './modal/CloseButton'
import { Sheet, type SheetPosition, type SheetProps } from './modal/Sheet'

export interface TitleModalProps extends SheetProps {
  title?: string
  position?: SheetPosition
  modalStyle?: StyleProp<ViewStyle>
}

/** A sheet with a title and a cross. */
export function TitleModal({ title, modalStyle, children, ...sheet }: TitleModalProps) {
  const { headingBelow, closeTop } = useWorkspace().look.titleModal
  return (
    <Sheet {...sheet} style={modalStyle} label={title}>
      <Text role="heading" style={[styles.title, { marginBottom: headingBelow }]}>
        {title}
      </Text>
      <CloseButton size={15} top={closeTop} onPress={sheet.onClose} />
      {children}
    </Sheet>
  )
}

const styles = StyleSheet.create({
  title: {
    marginTop: 24,
    marginHorizontal: 50,
    fontSize: 16,
    fontWeight: 'bold',
    color: Colors.txtDark,
    textAlign: 'center',
  },
})
