import { useImperativeHandle, useRef, useState } from 'react'
import { WebView as NativeWebView } from 'react-native-webview'
import type { WebViewHandle, WebViewProps } from './WebView.types'

export type { WebViewHandle, WebViewProps }

/** Runs at the page's end and must leave a value behind. */
const asScript = (code: string) => `${code}\n;true`

/** A web page inside the app. */
export function WebView({ ref, injectedScript, onMessage, mayLocate, renderFailure, ...props }: WebViewProps) {
  const page = useRef<NativeWebView<object>>(null)
  useImperativeHandle(ref, () => ({
    postMessage: (text) => page.current?.postMessage(text),
    run: (script) => page.current?.injectJavaScript(asScript(script)),
    reload: () => page.current?.reload(),
  }))
  // The system may end a page that lay in the background; the view that showed it stays blank.
  const [lives, setLives] = useState(0)
  const revive = () => setLives((last) => last + 1)
  // The app's own pages, numbers on iOS, need no place.
  const [address, setAddress] = useState(mayLocate && 'uri' in props.source ? props.source.uri : '')
  const showsText = typeof props.source === 'object' && 'html' in props.source
  return (
    <NativeWebView<object>
      {...props}
      key={lives}
      ref={page}
      onContentProcessDidTerminate={revive}
      onRenderProcessGone={revive}
      injectedJavaScript={injectedScript && asScript(injectedScript)}
      onLoadStart={({ nativeEvent }) => setAddress(nativeEvent.url)}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      renderError={renderFailure && (() => renderFailure(() => page.current?.reload()))}
      originWhitelist={showsText ? ALL : PAGES}
      onShouldStartLoadWithRequest={showsText ? isText : undefined}
      // On iOS the system asks the user for each page.
      geolocationEnabled={mayLocate?.(address) ?? false}
      // Android follows the system's text size, which would burst what the app's own pages have drawn.
      textZoom={mayLocate || showsText ? undefined : 100}
      // An iPhone would stop a page dead as the finger lifts. Android ends the app at anything but a number.
      decelerationRate={0.998}
      // What can be pressed around a page would take its touches on Android.
      onStartShouldSetResponder={takeTouch}
      androidLayerType="hardware"
    />
  )
}

const takeTouch = () => true

/** Nothing that a text leads to opens by itself, neither in its view nor outside the app. */
const ALL = ['*']
const isText = ({ url }: { url: string }) => url === 'about:blank'

/** What opens in the view itself; all else, such as a telephone number, the phone opens outside the app. */
const PAGES = ['http://*', 'https://*', 'file://*', 'about:*', 'blob:*', 'data:*']
