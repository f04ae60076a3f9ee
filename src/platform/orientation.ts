import { lockAsync, OrientationLock } from 'expo-screen-orientation'
import { system } from './system'

function lock(orientation: OrientationLock) {
  lockAsync(orientation).catch((error) => console.warn('The screen does not turn:', error))
}

export const lockPortrait = () => lock(OrientationLock.PORTRAIT_UP)

/** Turned to the right on iOS and to the left on Android. */
export const lockLandscape = () =>
  lock(system() === 'ios' ? OrientationLock.LANDSCAPE_RIGHT : OrientationLock.LANDSCAPE_LEFT)
