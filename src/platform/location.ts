import Geolocation from '@react-native-community/geolocation'
import { askAndroid } from './androidPermission'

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

/** Asks on Android for the exact position; iOS asks by itself at the first use. */
export async function requestLocation(): Promise<boolean> {
  return (await askAndroid(() => ['android.permission.ACCESS_FINE_LOCATION'])) ?? true
}

/** Where the phone is now, as exactly as it can tell. Rejects with a `PositionError`. */
export function currentPosition(timeout: number): Promise<Position> {
  return new Promise((resolve, reject) => {
    Geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, { enableHighAccuracy: true, timeout })
  })
}
