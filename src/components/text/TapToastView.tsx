import { type ReactNode, useState } from 'react'
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { Hint } from '@/components/dialog/tooltip/Hint'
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
  const [open, setOpen] = useState(false)
  if (!showModal) return <View style={style}>{children}</View>
  return (
    <TouchableOpacity role="button" onPress={() => setOpen(true)} style={style}>
      {children}
      {open && <Hint text={toastInfo} onClose={() => setOpen(false)} />}
    </TouchableOpacity>
  )
}
