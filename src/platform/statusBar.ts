import { StatusBar } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'

/** Points at the upper edge that the system writes on. Only Android tells it by itself. */
export const statusBarHeight = StatusBar.currentHeight ?? initialWindowMetrics?.insets.top ?? 0
