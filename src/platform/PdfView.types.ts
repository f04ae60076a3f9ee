import type { StyleProp, ViewStyle } from 'react-native'

export interface PdfViewProps {
  uri: string
  /** Off: a copy that was stored before is shown. */
  anew?: boolean
  style?: StyleProp<ViewStyle>
  onLoadComplete?: (pages: number) => void
  onPageChanged?: (page: number, pages: number) => void
  onError?: (error: unknown) => void
  onPressLink?: (url: string) => void
}
