import Geolocation, { type GeolocationResponse } from '@react-native-community/geolocation'
import { Platform } from 'react-native'
import { askAndroid } from './androidPermission'
import { appState } from './appState'

export interface Position {
  latitude: number
  longitude: number
  /** Metres. */
  accuracy: number
}

/** The service's own code and message. */
export interface PositionError {
  code: number
  message: string
}

/**
 * Asks on Android for the position; iOS asks by itself at the first use. Since Android 12 the exact place can only be
 * asked for together with the rough one, and the user chooses.
 */
export async function requestLocation(): Promise<boolean> {
  const answer = await askAndroid(() => [
    'android.permission.ACCESS_FINE_LOCATION',
    'android.permission.ACCESS_COARSE_LOCATION',
  ])
  return answer ?? true
}

/** Milliseconds after which the user may have gone elsewhere. */
const MINUTE = 60_000

/** Milliseconds in which GPS answers under the open sky. Under a roof it never does. */
const GPS_TIMEOUT = 3000

function ask(enableHighAccuracy: boolean, timeout: number): Promise<Position> {
  return new Promise((resolve, reject) => {
    const options = { enableHighAccuracy, timeout, maximumAge: MINUTE }
    Geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, options)
  })
}

function locateAndroid(timeout: number): Promise<Position> {
  // Else the library itself asks, each time, whoever allows only the rough place.
  Geolocation.setRNConfiguration({ skipPermissionRequests: true })
  const byNetwork = ask(false, timeout)
  // Counts only once GPS has failed, too.
  byNetwork.catch(() => {})
  return ask(true, Math.min(timeout, GPS_TIMEOUT)).catch(() => byNetwork)
}

/** The code when the user allows no positioning. */
const DENIED = 1
/** Milliseconds. */
const TICK = 250

/** An iPhone that may tell only the rough place finds a new one every quarter of an hour. */
const isPresent = ({ coords, timestamp }: GeolocationResponse) =>
  Date.now() - timestamp < (coords.accuracy < 1000 ? MINUTE : 20 * MINUTE)

/** An iPhone tells first what it knows, however old, and then what it finds. */
function locateIphone(timeout: number): Promise<Position> {
  return new Promise((resolve, reject) => {
    let left = timeout
    let failure: PositionError = { code: 3, message: 'The location request timed out.' }
    const hear = (position: GeolocationResponse) => {
      if (!isPresent(position)) return
      end()
      resolve(position.coords)
    }
    const fail = (error: PositionError) => {
      failure = error
      if (error.code === DENIED) left = 0
    }
    const options = { enableHighAccuracy: true, timeout, distanceFilter: 0 }
    // Tells at once of a refusal given earlier, which a watch never does. It would end a watch that runs already.
    Geolocation.getCurrentPosition(hear, fail, options)
    const watch = Geolocation.watchPosition(hear, fail, options)
    const clock = setInterval(() => {
      // The app is inactive while the user reads the system's question.
      if (appState.current() !== 'inactive') left -= TICK
      if (left > 0) return
      end()
      reject(failure)
    }, TICK)
    const end = () => {
      clearInterval(clock)
      Geolocation.clearWatch(watch)
    }
  })
}

/** Where the phone is now, as exactly as it can and may tell. Rejects with a `PositionError`. */
export const currentPosition = (timeout: number): Promise<Position> =>
  Platform.OS === 'ios' ? locateIphone(timeout) : locateAndroid(timeout)
