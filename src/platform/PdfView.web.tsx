import { View } from 'react-native'
import type { PdfViewProps } from './PdfView.types'

export type { PdfViewProps }

/** The browser's own viewer shows the document; it reports nothing. */
export function PdfView({ uri, style }: PdfViewProps) {
  return (
    <View style={[fill, style]}>
      <iframe src={uri} title="PDF" style={frameStyle} />
    </View>
  )
}

const fill = { flex: 1 }
const frameStyle = { border: 0, width: '100%', height: '100%' }
