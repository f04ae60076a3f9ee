import type { Position, PositionError } from './location'

export type { Position, PositionError }

/** The browser asks by itself at the first use. */
export const requestLocation = async (): Promise<boolean> => true

export function currentPosition(timeout: number): Promise<Position> {
  return new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude, accuracy } }) => resolve({ latitude, longitude, accuracy }),
      ({ code, message }) => reject({ code, message }),
      { enableHighAccuracy: true, timeout },
    )
  })
}
