/** Why the last session ended, for the login page that follows it. */
let farewell = ''

/** Many requests may find the same session ended; whoever just logs out gives no reason. */
export function keepFarewell(reason = '') {
  farewell ||= reason
}

/** Told once. */
export function takeFarewell(): string {
  const reason = farewell
  farewell = ''
  return reason
}
