import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { WebSocketServer } from 'ws'
import { Broker } from './broker'
import { Api } from './http/api'
import { type AppSource, appFrom } from './http/app'
import { Faults } from './http/faults'
import { loadHandlers } from './http/routes'
import { Sessions } from './http/sessions'
import { PushService } from './push'
import { site } from './site/site'
import { World, type WorldOptions } from './world/world'

export interface SimulatorOptions extends WorldOptions {
  /** The port of the platform; the users' own host listens on the next one. 0 takes two free ones. */
  port?: number
  /** Where the app itself comes from: a built folder, or the address of a development server. */
  app?: string
}

export type Simulator = Awaited<ReturnType<typeof startSimulator>>

/** Starts a platform of its own, with a world of its own. */
export async function startSimulator({ port = 4300, app, ...options }: SimulatorOptions = {}) {
  await loadHandlers()
  const world = new World(options)
  const sessions = new Sessions(world.people)
  const faults = new Faults(sessions)
  const api = new Api(world, sessions, faults)
  const push = new PushService()
  const broker = new Broker()
  const source = app === undefined ? undefined : appFrom(app)

  const serverFor = (appSource?: AppSource) =>
    createServer((request, response) => {
      answer(request, response, appSource).catch((error) => {
        console.error(error)
        response.destroy()
      })
    })
  const platform = serverFor(source)
  const users = serverFor()
  await listen(platform, port)
  await listen(users, port && port + 1)
  const [platformPort, userPort] = [platform, users].map(portOf)

  async function answer(request: IncomingMessage, response: ServerResponse, appSource?: AppSource) {
    allowOtherOrigins(request, response)
    if (request.method === 'OPTIONS') return void response.writeHead(204).end()
    const { hostname } = new URL(`http://${request.headers.host ?? 'localhost'}`)
    const hosts = { platform: `http://${hostname}:${platformPort}`, user: `http://${hostname}:${userPort}` }
    if (request.url?.startsWith('/api/')) return api.answer(request, response, hosts)
    if (await site(request, response, simulator)) return
    if (appSource) return appSource.answer(request, response)
    response.writeHead(302, { location: '/simulator' }).end()
  }

  const sockets = new WebSocketServer({ noServer: true })
  platform.on('upgrade', (request, socket, head) => {
    if (request.url === '/push') sockets.handleUpgrade(request, socket, head, (client) => push.connect(client))
    else if (request.url === '/mqtt')
      sockets.handleUpgrade(request, socket, head, (client) => void broker.connect(client))
    else if (source?.upgrade) source.upgrade(request, socket, head)
    else socket.destroy()
  })

  const simulator = {
    url: `http://localhost:${platformPort}`,
    userHostUrl: `http://localhost:${userPort}`,
    world,
    sessions,
    faults,
    requests: api.requests,
    unanswered: api.unanswered,
    push,
    broker,
    tracked: broker.tracked,
    async stop() {
      for (const client of sockets.clients) client.terminate()
      await Promise.all([broker.stop(), close(platform), close(users)])
    },
  }
  return simulator
}

/** The app may be served from elsewhere during development, and a "3.0" user's own host is another origin. */
function allowOtherOrigins(request: IncomingMessage, response: ServerResponse) {
  response.setHeader('access-control-allow-origin', '*')
  response.setHeader('access-control-allow-methods', 'GET, POST, PUT, DELETE')
  response.setHeader('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*')
  response.setHeader('access-control-max-age', '600')
}

const portOf = (server: Server) => (server.address() as AddressInfo).port

const listen = (server: Server, port: number) =>
  new Promise<void>((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, () => resolve())
  })

const close = (server: Server) =>
  new Promise<void>((resolve) => {
    server.close(() => resolve())
    server.closeAllConnections()
  })
