import { randomBytes } from 'node:crypto'
import type { Account, People } from '../world/people'

/**
 * An access token names its account and when it was issued, so that a session outlives a restart of the simulator
 * during daily work.
 */
export class Sessions {
  private readonly loggedOut = new Set<string>()
  private lastStamp = 0
  private endedUpTo = 0

  constructor(private readonly people: People) {}

  open(account: Account) {
    this.lastStamp = Math.max(this.lastStamp + 1, Date.now())
    return [account.phone, this.lastStamp.toString(36), randomBytes(9).toString('base64url')].join('.')
  }

  whose(token: string): Account | undefined {
    const [phone = '', stamp = ''] = token.split('.')
    const open = Number.parseInt(stamp, 36) > this.endedUpTo && !this.loggedOut.has(token)
    return open ? this.people.byPhone(phone) : undefined
  }

  close(token: string) {
    this.loggedOut.add(token)
  }

  /** Ends the session of everybody who is logged in now. */
  endAll() {
    this.lastStamp = Math.max(this.lastStamp, Date.now())
    this.endedUpTo = this.lastStamp
  }
}
