import { lockAsync, OrientationLock } from 'expo-screen-orientation'
import { system } from './system'

/** Milliseconds until a screen has slid in or out. */
const SCREEN_STANDS = 1000

let again: ReturnType<typeof setTimeout> | undefined

/** An iPhone may ignore the wish while a screen slides in or out, so it hears it once more (Expo's issue 43692). */
function lock(orientation: OrientationLock) {
  const ask = () => {
    lockAsync(orientation).catch((error) => console.warn('The screen does not turn:', error))
  }
  ask()
  clearTimeout(again)
  if (system() === 'ios') again = setTimeout(ask, SCREEN_STANDS)
}

export const lockPortrait = () => lock(OrientationLock.PORTRAIT_UP)

/** Turned to the right on iOS and to the left on Android. */
export const lockLandscape = () =>
  lock(system() === 'ios' ? OrientationLock.LANDSCAPE_RIGHT : OrientationLock.LANDSCAPE_LEFT)
