import { StyleSheet } from 'react-native'
import darkArrow from '@/assets/img/components/icon-back.png'
import { PdfDocument } from '@/components/media/PdfDocument'
import { redact } from '@/services/redact'
import { Colors } from '@/theme'
import { InvoiceWindow, useShownLink } from './InvoiceWindow'

interface Props {
  pdfuri: string
  /** The name under which it is saved. */
  pdfName: string
  showPdfVis: boolean
  onCancel: () => void
}

export const PdfPreviewModal = ({ pdfuri, pdfName, showPdfVis, onCancel }: Props) => (
  <InvoiceWindow
    visible={showPdfVis}
    file={{ uri: pdfuri, name: pdfName }}
    backImg={darkArrow}
    backgroundColor={Colors.white}
    onCancel={onCancel}
  >
    <PdfDocument
      uri={useShownLink(pdfuri, showPdfVis)}
      style={styles.document}
      onError={(error) => console.log('The PDF could not be shown:', redact(String(error)))}
    />
  </InvoiceWindow>
)

const styles = StyleSheet.create({ document: { flex: 1, backgroundColor: Colors.bgLight } })
