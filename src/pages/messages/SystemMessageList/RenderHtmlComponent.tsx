/*
 * Shows an announcement in a web view, or a waiting page with a spinner while its HTML is empty.
 * What the web page posts comes to hear, which reports the closing to the parent and opens links
 * outside the app. Both pages have their own way to close, and both report it with CLOSE.
 */
import { useMemo } from 'react'
import { ActivityIndicator, Image, Pressable, StyleSheet, View } from 'react-native'
import cross from '@/assets/img/components/icon-close.png'
import { Text } from '@/components/text/Text'
import { uuid } from '@/platform/uuid'
import { WebView } from '@/platform/WebView'
import { Colors, Dimension, touchRoom } from '@/theme/index'
import { openOutside } from '@/utils/openOutside'
import { CLOSE, noticePage } from './noticePage'

interface Props {
  /** The body; empty until it has come. */
  html: { html: string }
  title: string
  /** Called with "closeHtml" when the user has read the notice. */
  onMessageReceived: (message: string) => void
}

/** An announcement as a page over the whole screen. */
export function RenderHtmlComponent({ html: { html }, title, onMessageReceived }: Props) {
  // noticePage needs a fresh key for each page. The memo keeps page and key together while title
  // and text stay the same; otherwise each render would hand the web view a new page.
  const source = useMemo(() => ({ html: noticePage(title, html, uuid()) }), [title, html])

  // Addresses other than http and https are dropped: a "mailto:" link does nothing.
  const hear = (message: string) => {
    if (message === CLOSE) onMessageReceived(message)
    else if (/^https?:/.test(message)) void openOutside(message)
  }

  // The cross is drawn natively here, since the one in the web page doesn't exist yet.
  if (!html) {
    return (
      <View style={[styles.page, styles.waiting]}>
        <ActivityIndicator size="large" color="#B70D2A" />
        <Text style={styles.text}>加载中...</Text>
        <Pressable
          role="button"
          aria-label="关闭"
          onPress={() => onMessageReceived(CLOSE)}
          style={[styles.close, touchRoom(14)]}
        >
          <Image source={cross} fadeDuration={0} style={styles.cross} />
        </Pressable>
      </View>
    )
  }
  // The text scrolls in its own box within the page, so the web view itself stands still.
  return (
    <View style={styles.page}>
      <WebView source={source} onMessage={hear} scrollEnabled={false} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { width: '100%', height: '100%' },
  waiting: { alignItems: 'center', justifyContent: 'center' },
  text: { marginTop: 10, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  close: { position: 'absolute', top: Dimension.statusBarHeight + 20, right: 20 },
  cross: { width: 14, height: 14 },
})
