import { useState } from 'react'
import { useActionSheet } from '@/components/dialog/useActionSheet'
import { useNavigate } from '@/hooks/useNavigate'
import { getFileExt } from '@/utils/file'
import { PdfModel } from './PdfModel'

export const isPdf = (address: string) => getFileExt(address) === 'pdf'

/**
 * Shows stored files by their addresses: pictures on a page of their own, a PDF over the present one. Of several PDFs,
 * or of a PDF and pictures, the user chooses.
 *
 *     const [viewer, show] = useFileViewer()
 *     <Button onPress={() => show([contractUrl])}>查看合同</Button>
 *     {viewer}
 */
export function useFileViewer() {
  const navigate = useNavigate()
  const { showActionSheetWithOptions } = useActionSheet()
  const [pdf, setPdf] = useState({ uri: '', open: false })

  const show = (files: readonly string[]) => {
    const images = files.filter((file) => !isPdf(file))
    const choices = files.filter(isPdf).map((uri, index) => ({
      name: `PDF文件${index + 1}`,
      open: () => setPdf({ uri, open: true }),
    }))
    if (images.length > 0)
      choices.unshift({
        name: `图片（${images.length}）`,
        open: () => navigate('ImagePreviewPage', { current: 0, images, selectable: false }),
      })
    if (choices.length === 1) return choices[0]?.open()
    showActionSheetWithOptions(
      { options: [...choices.map(({ name }) => name), '取消'], cancelButtonIndex: choices.length },
      (pressed) => choices[pressed]?.open(),
    )
  }

  const close = () => setPdf({ ...pdf, open: false })
  return [<PdfModel key="pdf" pdfuri={pdf.uri} showPdfVis={pdf.open} onCancel={close} />, show] as const
}
