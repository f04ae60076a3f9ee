import type { IncomingMessage } from 'node:http'
import type { PageQuery } from '@/services/endpoints/paging'
import type { Span } from '../world/calendar'
import type { StoredFile } from '../world/files'
import type { Account } from '../world/people'
import type { Station } from '../world/stations'
import type { Upload } from '../world/uploads'
import type { World } from '../world/world'
import { failure } from './answers'
import { round } from './figures'
import type { Sessions } from './sessions'

/** The folder of the platform's pictures, as the app knows it. */
export const PICTURES = '/static/lib/tavio-app/img/'

interface Received {
  world: World
  sessions: Sessions
  /** Who is logged in; a stranger on the endpoints that need no login. */
  account: Account
  /** The hosts under which this caller reaches the platform. */
  hosts: { platform: string; user: string }
  headers: IncomingMessage['headers']
  /** All parameters, wherever they travelled: in the path, the query or the body. */
  params: Readonly<Record<string, unknown>>
  uploads: readonly Upload[]
}

/** Every paged list sends them, also where they change nothing. */
const PAGING = ['current', 'size', 'pageSize', 'total', 'queryConditions', 'orders']

/** A call of an endpoint as its handler sees it. */
export type Call = ReturnType<typeof callOf>

export function callOf(received: Received) {
  const { world, account, hosts, headers } = received
  const read = new Set<string>(PAGING)
  const params = new Proxy(received.params, {
    get: (all, name: string) => {
      read.add(name)
      return all[name]
    },
  })
  const site = (path: string) => `${hosts.platform}${path}`
  const stations = world.stationsOf(account)
  const systems = stations.flatMap((station) => station.systems)
  return {
    ...received,
    params,
    /** Parameters that the handler has not looked at: the platform does not know them. */
    unknown: () => Object.keys(received.params).filter((name) => !read.has(name)),
    /** The stations that the user may see, and all their systems. */
    stations,
    systems,
    /** The station whose id stands in a parameter. */
    station(name = 'stationId'): Station {
      const station = stations.find(({ id }) => id === String(params[name]))
      if (!station) throw failure('A0404', '电站不存在')
      return station
    },
    /** What the platform keeps under a tag, for all these systems together. */
    total: (tag: string, span: Span) => round(world.energy.tag(tag, systems, span)),
    token: String(headers['access-token'] ?? ''),
    /** The query of a paged list. */
    page: params as PageQuery,
    text: (name: string) => String(params[name] ?? ''),
    number: (name: string) => Number(params[name] ?? Number.NaN),
    list: (name: string) => [params[name] ?? []].flat(),
    /** The address of a web page of the platform. */
    site,
    /** The address of a picture of the platform. */
    picture: (name: string) => site(`${PICTURES}${name}.png`),
    /** A stored file as forms show it; its address needs no login. */
    file(fileKey: string): StoredFile {
      const url = site(world.files.addressOf(fileKey))
      return { fileKey, url, resizeUrl: url }
    },
  }
}
