import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins'

/** Android tells an app only about those others that it says it wants to open. */
export const withOpenableSchemes: ConfigPlugin<string[]> = (config, schemes) =>
  withAndroidManifest(config, (changed) => {
    const { manifest } = changed.modResults
    const intent = schemes.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }))
    manifest.queries = [...(manifest.queries ?? []), { intent }]
    return changed
  })
