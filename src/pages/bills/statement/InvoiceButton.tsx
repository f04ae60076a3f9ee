import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Button } from '@/components/basic/Button'
import type { StatementFacts } from '@/services/endpoints/statements.records'
import { getFileExt } from '@/utils/file'
import { ImageZoomModal } from './ImageZoomModal'
import { PdfPreviewModal } from './PdfPreviewModal'

/** Shows the invoice of a statement that has one: a document or a picture. */
export function InvoiceButton({ invoice, invoiceFileName }: StatementFacts) {
  const [open, setOpen] = useState(false)
  const close = () => setOpen(false)
  if (!invoice?.hasInvoiceFlag) return null
  const uri = String(invoice.invoiceUrl ?? '')
  const ending = getFileExt(uri)
  const name = `${invoiceFileName || '发票'}.${ending}`
  return (
    <>
      <Button type="primary" ghost size="middle" style={styles.button} onPress={() => setOpen(true)}>
        查看发票
      </Button>
      {ending === 'pdf' ? (
        <PdfPreviewModal pdfuri={uri} pdfName={name} showPdfVis={open} onCancel={close} />
      ) : (
        <ImageZoomModal imguri={uri} imgName={name} showImgVis={open} onCancel={close} />
      )}
    </>
  )
}

const styles = StyleSheet.create({ button: { width: 84, marginBottom: 0, borderRadius: 16 } })
