import * as SplashScreen from 'expo-splash-screen'

export const splash = {
  /** To be called before the first screen is drawn. */
  keep: () => {
    SplashScreen.preventAutoHideAsync().catch((error) => console.warn('The splash screen cannot be kept:', error))
  },
  /** May be called again when the splash screen is gone. */
  hide: () => SplashScreen.hide(),
}
