import type { Ref } from 'react'
import type { ColorValue } from 'react-native'
import type { ChartBridgeMessage, ChartSize } from '../../../web-pages/chart/messages'
import type { ChartSettings } from './script'

export interface ChartPageHandle {
  draw(option: object): void
  resize(size: ChartSize): void
  /** Begins anew, and tells when it is ready again. */
  reload(): void
}

export interface ChartPageProps {
  ref?: Ref<ChartPageHandle>
  /** Read once. */
  settings: ChartSettings
  size: ChartSize
  backgroundColor: ColorValue
  onMessage: (message: ChartBridgeMessage) => void
}
