import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins'

const { getMainActivityOrThrow, getMainApplicationOrThrow } = AndroidConfig.Manifest

/** What a user can change in Android's settings for texts. */
const TEXT_SETTINGS = ['fontScale', 'fontWeightAdjustment', 'layoutDirection', 'locale']

/**
 * The app's texts are Chinese and of one size, whatever Android is set to. Otherwise the app would start anew when a
 * setting changes, and have its pages the other way round on a phone whose language runs from right to left.
 */
export const withOwnTexts: ConfigPlugin = (config) =>
  withAndroidManifest(config, (changed) => {
    const activity = getMainActivityOrThrow(changed.modResults).$
    const bearable = new Set([...(activity['android:configChanges']?.split('|') ?? []), ...TEXT_SETTINGS])
    activity['android:configChanges'] = [...bearable].join('|')
    getMainApplicationOrThrow(changed.modResults).$['android:supportsRtl'] = 'false'
    return changed
  })
