import type { Position, PositionError } from './location'

export type { Position, PositionError }

/** For the user to answer the browser's question, on which its own time limit waits. */
const ANSWER_MS = 10_000

/** The code when time is up. */
const TIMEOUT = 3

/** The browser asks by itself at the first use. */
export const requestLocation = async (): Promise<boolean> => true

export function currentPosition(timeout: number): Promise<Position> {
  return new Promise((resolve, reject) => {
    const unanswered = () => reject({ code: TIMEOUT, message: 'Timeout expired' })
    const deadline = setTimeout(unanswered, ANSWER_MS + timeout)
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude, accuracy } }) => {
        clearTimeout(deadline)
        resolve({ latitude, longitude, accuracy })
      },
      ({ code, message }) => {
        clearTimeout(deadline)
        reject({ code, message })
      },
      { enableHighAccuracy: true, timeout },
    )
  })
}
