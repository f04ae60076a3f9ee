import type { ReactNode } from 'react'
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { showHint } from '@/components/dialog/tooltip/HintHost'
import { nodataToast } from '@/components/dialog/tooltip/hints'

interface Props {
  /** Whether a tap explains the content. */
  showModal?: boolean
  toastInfo?: string
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Explains what it holds with a short hint. */
export function TapToastView({ showModal = false, toastInfo = nodataToast, style, children }: Props) {
  if (!showModal) return <View style={style}>{children}</View>
  return (
    <TouchableOpacity role="button" onPress={() => showHint(toastInfo)} style={style}>
      {children}
    </TouchableOpacity>
  )
}
