import type { IncomingMessage } from 'node:http'
import type { PageQuery } from '@/services/endpoints/paging'
import type { Account } from '../world/people'
import type { Upload } from '../world/uploads'
import type { World } from '../world/world'
import type { Sessions } from './sessions'

/** The folder of the platform's pictures, as the app knows it. */
export const PICTURES = '/static/lib/tavio-app/img/'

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

  /** The stations that the user may see. */
  get stations() {
    return this.world.stationsOf(this.account)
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

  /** The address of a web page of the platform. */
  site = (path: string) => `${this.hosts.platform}${path}`

  /** The address of a picture of the platform. */
  picture = (name: string) => this.site(`${PICTURES}${name}.png`)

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
