import { type ConfigPlugin, withMainActivity, withMainApplication } from 'expo/config-plugins'
import { insertAfter, insertBefore } from './insert'

/**
 * React Native makes its handler of the main thread when it is first asked for, and crashes when two threads ask at
 * once. Version 0.89 no longer does.
 */
const HANDLER_FROM_THE_START = '    com.facebook.react.bridge.UiThreadUtil.getUiThreadHandler()'

/**
 * Android 12 and 13 may end an app that is left while it takes over the splash screen to fade it by itself. Before the
 * activity is resumed they can still be told to do that themselves; later the splash screen would stay.
 */
const SPLASH_SCREEN_LEFT_TO_ANDROID = `    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) {
      splashScreen.clearOnExitAnimationListener()
    }`

/** Spares Android's users two rare crashes at the start. */
export const withSafeStart: ConfigPlugin = (config) => {
  const changed = withMainApplication(config, (android) => {
    const { contents } = android.modResults
    android.modResults.contents = insertBefore(
      contents,
      /^ +loadReactNative\(this\)$/,
      'handler',
      HANDLER_FROM_THE_START,
    )
    return android
  })
  return withMainActivity(changed, (android) => {
    const { contents } = android.modResults
    android.modResults.contents = insertAfter(
      contents,
      /^ +super\.onCreate\(null\)$/,
      'splash',
      SPLASH_SCREEN_LEFT_TO_ANDROID,
    )
    return android
  })
}
