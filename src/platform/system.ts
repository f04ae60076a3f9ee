import { Platform } from 'react-native'

export type System = 'android' | 'ios'

/** The phone system whose ways this device follows. A browser follows Android's. */
export function system(): System {
  return Platform.OS === 'ios' ? 'ios' : 'android'
}

export const isBrowser = Platform.OS === 'web'

export const isAndroid = Platform.OS === 'android'
