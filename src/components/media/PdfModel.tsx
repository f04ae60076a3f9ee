import { Image, Pressable, StyleSheet } from 'react-native'
import close from '@/assets/img/components/icon-close.png'
import { ModalWindow } from '@/components/dialog/modal/ModalWindow'
import { Colors, Dimension } from '@/theme/index'
import { PdfDocument } from './PdfDocument'

interface PdfModelProps {
  pdfuri: string
  showPdfVis: boolean
  onCancel: () => void
}

/** Shows a PDF document over the whole screen. Only its cross closes it. */
export function PdfModel({ pdfuri, showPdfVis, onCancel }: PdfModelProps) {
  return (
    <ModalWindow visible={showPdfVis} style={styles.backdrop}>
      <PdfDocument uri={pdfuri} style={styles.document} onError={(error) => console.log('pdf错误', error)} />
      <Pressable role="button" aria-label="关闭" style={styles.close} onPress={onCancel}>
        <Image source={close} fadeDuration={0} style={styles.cross} />
      </Pressable>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: '#00000030' },
  document: { width: Dimension.deviceW, height: Dimension.deviceH, backgroundColor: Colors.bgLight },
  close: {
    position: 'absolute',
    top: 60,
    right: 0,
    width: 50,
    height: 50,
    justifyContent: 'center',
    alignItems: 'center',
  },
  cross: { width: 25, height: 25 },
})
