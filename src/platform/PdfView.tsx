import Pdf from 'react-native-pdf'
import type { PdfViewProps } from './PdfView.types'

export type { PdfViewProps }

/** A PDF document; one that was opened before comes from the cache. */
export function PdfView({ uri, anew = false, ...props }: PdfViewProps) {
  return <Pdf {...props} source={{ uri, cache: !anew }} trustAllCerts={false} />
}
