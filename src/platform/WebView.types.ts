import type { ReactElement, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface WebViewHandle {
  /** The page hears the text as a "message" event on its document (Android) or its window (all others). */
  postMessage(text: string): void
  reload(): void
  run(script: string): void
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>
  source: { uri: string } | { html: string }
  style?: StyleProp<ViewStyle>
  /** Runs in the page each time it has loaded. */
  injectedScript?: string
  /** The page has called `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?: (text: string) => void
  onLoadEnd?: () => void
  /** Tells which addresses may learn where the user is; without it none. */
  mayLocate?: (address: string) => boolean
  /** Shows the view's own indicator until the page has loaded. */
  startInLoadingState?: boolean
  /** Stands over a page that could not be loaded. A browser says so in its own way. */
  renderFailure?: (retry: () => void) => ReactElement
  showsVerticalScrollIndicator?: boolean
  scrollEnabled?: boolean
}
