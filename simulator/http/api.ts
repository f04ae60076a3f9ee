import type { IncomingMessage, ServerResponse } from 'node:http'
import { stranger } from '../world/people'
import type { World } from '../world/world'
import { codes, failure, Refusal, sessionEnded } from './answers'
import { type Call, callOf } from './call'
import type { Disturbance, Faults } from './faults'
import { readBody } from './reading'
import { find } from './routes'
import type { Sessions } from './sessions'

/** A call of the API as the platform received it. */
export interface LoggedRequest {
  method: string
  path: string
  headers: IncomingMessage['headers']
  query: Record<string, string>
  body: unknown
  /** The result code of the answer; absent while it is under way or when the connection broke. */
  code?: string
}

/** So many calls are remembered, the newest. */
const LOG_LENGTH = 2000

/** Ends a call without a result where that is what happens to it. */
function breaksOff(response: ServerResponse, { cut, status }: Disturbance, afterWork = false) {
  // A browser may send a call again by itself unless an answer has begun: the work would be done twice.
  if (cut && afterWork) response.write(' ', () => response.destroy())
  else if (cut) response.destroy()
  else if (status) response.writeHead(status).end()
  return Boolean(cut || status)
}

export class Api {
  readonly requests: LoggedRequest[] = []
  /** What was called and has no handler. */
  readonly unanswered = new Set<string>()

  constructor(
    private readonly world: World,
    private readonly sessions: Sessions,
    private readonly faults: Faults,
  ) {}

  async answer(request: IncomingMessage, response: ServerResponse, hosts: Call['hosts']) {
    const url = new URL(request.url ?? '/', hosts.platform)
    const { method = 'GET', headers } = request
    const query = Object.fromEntries(url.searchParams)
    const { body, uploads } = await readBody(request)
    const logged: LoggedRequest = { method, path: url.pathname, headers, query, body }
    this.requests.push(logged)
    if (this.requests.length > LOG_LENGTH) this.requests.shift()

    const result = { code: codes.ok, errorMsg: '', data: undefined as unknown }
    try {
      const address = `${method} ${url.pathname}`
      const disturbance = await this.faults.meet(address)
      if (breaksOff(response, disturbance)) return

      const route = find(method, url.pathname)
      if (!route) throw this.unknown(address)
      const account = this.sessions.whose(String(headers['access-token'] ?? ''))
      if (!account && !route.open) throw sessionEnded()
      const { world, sessions } = this
      const sent = { ...query, ...(typeof body === 'object' ? body : {}) }
      const params = { ...sent, ...route.params }
      const call = callOf({ world, sessions, account: account ?? stranger, hosts, headers, params, uploads })
      result.data = route.handler(call)
      const unknown = call.unknown().filter((name) => name in sent && !route.ignores.includes(name))
      if (unknown.length > 0) throw this.unread(url.pathname, unknown)
      if (disturbance.spoil) result.data = disturbance.spoil(result.data, url.pathname)
      if (breaksOff(response, await this.faults.meet(address, true), true)) return
    } catch (error) {
      if (!(error instanceof Refusal)) console.error(error)
      result.code = error instanceof Refusal ? error.code : codes.broken
      result.errorMsg = error instanceof Refusal ? error.message : '系统繁忙，请稍后再试'
    }
    logged.code = result.code
    response.writeHead(200, { 'content-type': 'application/json; charset=utf-8' }).end(JSON.stringify(result))
  }

  private unread(path: string, names: string[]) {
    console.warn(`Nobody knows the parameters ${names.join(', ')} of ${path}`)
    return failure(codes.refused, `未知参数：${names.join('、')}`)
  }

  private unknown(endpoint: string) {
    if (!this.unanswered.has(endpoint)) console.warn(`No handler answers ${endpoint}`)
    this.unanswered.add(endpoint)
    return failure(codes.unknownEndpoint, `模拟平台暂不支持：${endpoint}`)
  }
}
