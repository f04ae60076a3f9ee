/** Milliseconds, as long as the request client waits. */
const LONGEST = 10_000

/** For a call past the request client, which phones would let wait for ever: ends it with the given signal or in time. */
export const inTime = (signal: AbortSignal) => AbortSignal.any([signal, AbortSignal.timeout(LONGEST)])
