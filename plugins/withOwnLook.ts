import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAndroidStyles,
  withMainApplication,
} from 'expo/config-plugins'
import { insertBefore } from './insert'

const { getMainActivityOrThrow, getMainApplicationOrThrow } = AndroidConfig.Manifest
const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles

/**
 * What changes with Android's settings for texts, and with a keyboard or a code scanner that is connected. The app would
 * start anew each time.
 */
const BEARABLE = ['fontScale', 'fontWeightAdjustment', 'layoutDirection', 'locale', 'navigation']

/**
 * The toolkit makes the app light only after it has chosen the colour of Android's buttons: on a phone in dark mode they
 * would be white, on a grey bar.
 */
const LIGHT_FROM_THE_START = `    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO
    )`

/** Texts name their letters (`ownLetters.android.ts`). Without this, the name would stand for two weights alone. */
const OWN_LETTERS = `    com.facebook.react.common.assets.ReactFontManager.getInstance()
      .addCustomFont("sans-serif", android.graphics.Typeface.DEFAULT)`

/** The app is Chinese, light, upright and its texts are of one size, whatever Android is set to. */
export const withOwnLook: ConfigPlugin = (config) => {
  const started = withMainApplication(config, (android) => {
    const { contents } = android.modResults
    const loading = /^ +loadReactNative\(this\)$/
    const light = insertBefore(contents, loading, 'light', LIGHT_FROM_THE_START)
    android.modResults.contents = insertBefore(light, loading, 'letters', OWN_LETTERS)
    return android
  })
  const changed = withAndroidManifest(started, (android) => {
    const activity = getMainActivityOrThrow(android.modResults).$
    const changes = new Set([...(activity['android:configChanges']?.split('|') ?? []), ...BEARABLE])
    activity['android:configChanges'] = [...changes].join('|')

    const application = getMainApplicationOrThrow(android.modResults)
    // A phone whose language runs from right to left would turn the pages round.
    application.$['android:supportsRtl'] = 'false'
    // Folded, or beside another app, the app would be cut off: it is drawn for the screen on which it starts. Android
    // scales it then.
    application.$['android:resizeableActivity'] = 'false'
    // Android 16 lets no other app decide how it stands on a tablet or an unfolded phone.
    const upright = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY'
    Object.assign(application, { property: [{ $: { 'android:name': upright, 'android:value': 'true' } }] })
    return android
  })
  return withAndroidStyles(changed, (android) => {
    // Some makers' dark mode recolours every app that doesn't forbid it.
    const value = { add: true, name: 'android:forceDarkAllowed', value: 'false', parent: getAppThemeGroup() }
    android.modResults = assignStylesValue(android.modResults, { ...value, targetApi: '29' })
    return android
  })
}
