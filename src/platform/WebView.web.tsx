import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Colors } from '@/theme/colors'
import type { WebViewHandle, WebViewProps } from './WebView.types'

export type { WebViewHandle, WebViewProps }

const BRIDGE = 'window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(String(text), "*") };'

const script = (code: string) => `<script>${code.replaceAll('</script', '<\\/script')}</script>`

/** A page of another origin lets nobody run scripts in it; it can still speak to `parent` by itself. */
function run(frame: HTMLIFrameElement | null, code: string) {
  const page = frame?.contentDocument
  // Empty while it begins anew.
  if (!page?.documentElement) return
  const element = page.createElement('script')
  element.textContent = code
  page.documentElement.append(element)
  element.remove()
}

/** A web page inside the app, in a frame that offers it the same bridge as a phone's web view. */
export function WebView({
  ref,
  source,
  style,
  injectedScript = '',
  onMessage,
  onLoadEnd,
  mayLocate,
  startInLoadingState = false,
  scrollEnabled = true,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const [loading, setLoading] = useState(startInLoadingState)
  const [round, setRound] = useState(0)

  useImperativeHandle(ref, () => ({
    postMessage: (text) => frame.current?.contentWindow?.postMessage(text, '*'),
    run: (code) => run(frame.current, code),
    reload: () => setRound((last) => last + 1),
  }))

  useEffect(() => {
    const hear = ({ source: sender, data }: MessageEvent) => {
      // Frames of other views and browser extensions speak on the same channel.
      if (sender !== frame.current?.contentWindow || typeof data !== 'string') return
      onMessage?.(data)
    }
    window.addEventListener('message', hear)
    return () => window.removeEventListener('message', hear)
  }, [onMessage])

  const text = 'html' in source ? source.html : undefined
  const filled = useRef<HTMLIFrameElement>(null)
  const loaded = () => {
    // Each text has a frame of its own: what loads there after it is a page to which it has led.
    if (text !== undefined && filled.current === frame.current) return setRound((last) => last + 1)
    filled.current = frame.current
    run(frame.current, BRIDGE)
    run(frame.current, injectedScript)
    setLoading(false)
    onLoadEnd?.()
  }
  // A text's own scripts must not reach the session that the app's origin keeps.
  const page =
    'html' in source
      ? { srcDoc: script(BRIDGE) + source.html + script(injectedScript), sandbox: 'allow-scripts allow-popups' }
      : { src: source.uri }

  const locates = 'uri' in source && mayLocate?.(source.uri)

  return (
    <View style={styles.fill}>
      <View style={[styles.fill, styles.page, style]}>
        <iframe
          {...page}
          key={`${round} ${text}`}
          ref={frame}
          title="网页"
          onLoad={loaded}
          scrolling={scrollEnabled ? undefined : 'no'}
          allow={locates ? 'camera; fullscreen; geolocation' : 'camera; fullscreen'}
          style={frameStyle}
        />
      </View>
      {loading && <ActivityIndicator style={StyleSheet.absoluteFill} />}
    </View>
  )
}

const frameStyle = { border: 0, width: '100%', height: '100%' }

const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'hidden' },
  page: { backgroundColor: Colors.white },
})
