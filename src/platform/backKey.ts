import { BackHandler } from 'react-native'

/**
 * Hears Android's "back" until the returned function is called. The newest listener is asked first;
 * one that answers true has dealt with it, and nobody else hears of it.
 */
export function onBackKey(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener)
  return () => subscription.remove()
}
