import { HeaderHeightContext } from '@react-navigation/elements'
import { use } from 'react'
import { KeyboardAvoidingView, StyleSheet } from 'react-native'
import { isOwnPage } from '@/config/ownPages'
import { isAndroid } from '@/platform/system'
import { WebView, type WebViewProps } from '@/platform/WebView'
import { Colors } from '@/theme/index'
import { LoadState } from './LoadState'

/**
 * A web page. One that could not be loaded can be tried again; only the platform's own learn where the user is. Its
 * fields stay above the keyboard: iOS sees to that by itself, Android only with a web engine of 2025 or later.
 */
export function WebContent(props: WebViewProps) {
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={isAndroid}
      keyboardVerticalOffset={use(HeaderHeightContext)}
      style={styles.page}
    >
      <WebView
        mayLocate={isOwnPage}
        renderFailure={(retry) => <LoadState failed onRetry={retry} style={styles.failure} />}
        {...props}
      />
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  failure: { ...StyleSheet.absoluteFill, backgroundColor: Colors.white },
})
