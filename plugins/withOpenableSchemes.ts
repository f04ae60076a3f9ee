import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins'

/** Android tells an app only about those others that it says it wants to open. */
export const withOpenableSchemes: ConfigPlugin<string[]> = (config, schemes) =>
  withAndroidManifest(config, (changed) => {
    const { manifest } = changed.modResults
    const declared = JSON.stringify(manifest.queries)
    const intent = schemes
      .filter((scheme) => !declared.includes(`"android:scheme":"${scheme}"`))
      .map((scheme) => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      }))
    if (intent.length > 0) manifest.queries.push({ intent })
    return changed
  })
