import { events } from '@/utils/events'

/** Why the last session ended, for the login page that follows it. */
let farewell = ''

events.on('reLanuch', (reason = '') => {
  // Many requests may find the same session ended; whoever just logs out gives no reason.
  farewell ||= reason
})
events.on('loginSuccess', () => {
  farewell = ''
})

/** Told once. */
export function takeFarewell(): string {
  const reason = farewell
  farewell = ''
  return reason
}
