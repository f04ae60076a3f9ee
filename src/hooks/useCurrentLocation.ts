import { useCallback } from 'react'
import { currentPosition, type PositionError, requestLocation } from '@/platform/location'

const TIMEOUT_MS = 5000

export class CurrentLocationError extends Error {
  constructor(
    /** "UNAUTHORIZED", "UNKNOWN" or the positioning service's own. */
    readonly code: string | number,
    message: string,
  ) {
    super(message)
  }
}

/** A function that asks where the phone is; it rejects with a `CurrentLocationError`. */
export function useCurrentLocation() {
  return useCallback(async () => {
    if (!(await requestLocation())) throw new CurrentLocationError('UNAUTHORIZED', 'Authorization denied')
    try {
      return await currentPosition(TIMEOUT_MS)
    } catch (error) {
      const { code, message } = (error ?? {}) as Partial<PositionError>
      if (code === undefined) throw new CurrentLocationError('UNKNOWN', 'Unknown error')
      throw new CurrentLocationError(code, message ?? '')
    }
  }, [])
}
