import Constants from 'expo-constants'
import { StatusBar } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'

/**
 * Points at the upper edge that the system writes on. Only Android tells it by itself, and tells 0 to an app that is left
 * while it starts: then its usual height has to do.
 */
export const statusBarHeight =
  StatusBar.currentHeight || initialWindowMetrics?.insets.top || Constants.statusBarHeight || 0
