import { useState } from 'react'
import { LoadState } from '@/components/page/LoadState'
import { PdfView, type PdfViewProps } from '@/platform/PdfView'

/** A PDF document. One that could not be loaded makes way for the offer to try again. */
export function PdfDocument({ uri, style, onError, ...events }: Omit<PdfViewProps, 'anew'>) {
  const [failed, setFailed] = useState<string>()
  const [retried, setRetried] = useState(false)
  const retry = () => {
    setRetried(true)
    setFailed(undefined)
  }
  const fail = (error: unknown) => {
    onError?.(error)
    setFailed(uri)
  }
  if (failed === uri) return <LoadState failed onRetry={retry} style={style} />
  return <PdfView {...events} uri={uri} anew={retried} style={style} onError={fail} />
}
