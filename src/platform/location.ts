import Geolocation from '@react-native-community/geolocation'
import { askAndroid } from './androidPermission'

export interface Position {
  latitude: number
  longitude: number
  /** Metres. */
  accuracy: number
}

/** The code when the way of locating is not at hand: GPS needs the permission for the exact place. */
const NO_POSITION = 2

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

const locate = (enableHighAccuracy: boolean, timeout: number): Promise<Position> =>
  new Promise((resolve, reject) => {
    Geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, { enableHighAccuracy, timeout })
  })

/** Where the phone is now, as exactly as it can and may tell. Rejects with a `PositionError`. */
export async function currentPosition(timeout: number): Promise<Position> {
  const start = Date.now()
  try {
    return await locate(true, timeout)
  } catch (error) {
    if ((error as PositionError).code !== NO_POSITION) throw error
    return locate(false, Math.max(0, start + timeout - Date.now()))
  }
}
