import type { IncomingMessage } from 'node:http'
import type { PageQuery } from '@/services/endpoints/paging'
import type { Account } from '../world/people'
import type { World } from '../world/world'
import type { Sessions } from './sessions'

export interface Upload {
  name: string
  type: string
  content: Buffer
}

export interface CallContext {
  world: World
  sessions: Sessions
  /** Who is logged in; a stranger on the endpoints that need no login. */
  account: Account
  /** The hosts under which this caller reaches the platform. */
  hosts: { platform: string; user: string }
}

/**
 * One call of an endpoint as its handler sees it. Parameters are read by name, wherever they travelled:
 * in the path, the query or the body.
 */
export class Call implements CallContext {
  readonly world: World
  readonly sessions: Sessions
  readonly account: Account
  readonly hosts: CallContext['hosts']

  constructor(
    context: CallContext,
    readonly headers: IncomingMessage['headers'],
    readonly params: Readonly<Record<string, unknown>>,
    readonly uploads: readonly Upload[],
  ) {
    this.world = context.world
    this.sessions = context.sessions
    this.account = context.account
    this.hosts = context.hosts
  }

  get token() {
    return String(this.headers['access-token'] ?? '')
  }

  /** The product app ("3.0") in which the user works. */
  get productApp() {
    return String(this.headers['app-application-code'] ?? '')
  }

  get page() {
    return this.params as PageQuery
  }

  text(name: string) {
    const value = this.params[name]
    return value === undefined || value === null ? '' : String(value)
  }

  number(name: string) {
    return Number(this.params[name] ?? Number.NaN)
  }

  list(name: string): unknown[] {
    const value = this.params[name]
    return Array.isArray(value) ? value : []
  }
}
