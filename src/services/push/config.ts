import { device } from '@/platform/deviceInfo'
import type { JPushConfig } from '@/platform/push'
import { type PushEdition, pushEditions } from './editions'

/** The push service knows each edition of the app by a key of its own. */
export function getJPushInitialConfig(): JPushConfig {
  const edition = pushEditions[device().bundleId as PushEdition] ?? pushEditions['com.lumora.tavioapp.dev']
  return { ...edition, appKey: process.env.EXPO_PUBLIC_JPUSH_APP_KEY || edition.appKey, production: true }
}
