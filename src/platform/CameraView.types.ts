import type { Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface CameraHandle {
  /** Resolves with the JPEG file's address: "file://…" on a phone, one of the browser's own in a browser. */
  takePhoto(): Promise<{ uri: string }>
}

export interface CameraViewProps {
  ref?: Ref<CameraHandle>
  facing?: 'back' | 'front'
  /** The light of a photo. */
  flash?: 'on' | 'off'
  /** A light that stays on. */
  torch?: boolean
  /** Until then no photo can be taken. May be called again. */
  onReady?: () => void
  /** Called for every bar code and QR code in sight, again and again while it stays there. */
  onCode?: (text: string) => void
  style?: StyleProp<ViewStyle>
}
