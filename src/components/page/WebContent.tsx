import { StyleSheet } from 'react-native'
import { isOwnPage } from '@/config/ownPages'
import { WebView, type WebViewProps } from '@/platform/WebView'
import { Colors } from '@/theme/index'
import { LoadState } from './LoadState'

/** A web page. One that could not be loaded can be tried again; only the platform's own learn where the user is. */
export function WebContent(props: WebViewProps) {
  return (
    <WebView
      mayLocate={isOwnPage}
      renderFailure={(retry) => <LoadState failed onRetry={retry} style={styles.failure} />}
      {...props}
    />
  )
}

const styles = StyleSheet.create({ failure: { ...StyleSheet.absoluteFill, backgroundColor: Colors.white } })
