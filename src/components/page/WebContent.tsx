import { StyleSheet } from 'react-native'
import { WebView, type WebViewProps } from '@/platform/WebView'
import { Colors } from '@/theme/index'
import { LoadState } from './LoadState'

/** A web page of the platform. One that could not be loaded can be tried again. */
export function WebContent(props: WebViewProps) {
  return <WebView renderFailure={(retry) => <LoadState failed onRetry={retry} style={styles.failure} />} {...props} />
}

const styles = StyleSheet.create({ failure: { ...StyleSheet.absoluteFill, backgroundColor: Colors.white } })
