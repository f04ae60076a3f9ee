import { ENV, environments } from '@/config/environment'
import type { PushClient, PushEvents } from './push.types'

export type * from './push.types'

type Listeners = { [Event in keyof PushEvents]: Set<(data: PushEvents[Event]) => void> }

/** What the development service sends. */
type Message =
  | ({ type: 'connect'; registerID: string } & PushEvents['connection'])
  | ({ type: 'alias' } & PushEvents['alias'])
  | ({ type: 'notification' } & PushEvents['notification'])

const listeners: Listeners = { connection: new Set(), alias: new Set(), notification: new Set() }
let socket: WebSocket | undefined
let registerID = ''

const tell = <Event extends keyof PushEvents>(event: Event, data: PushEvents[Event]) => {
  for (const listener of listeners[event]) listener(data)
}

function hear(message: Message) {
  if (message.type === 'connect') {
    registerID = message.registerID
    tell('connection', message)
  } else if (message.type === 'alias') tell('alias', message)
  else tell('notification', message)
}

function send(message: object) {
  if (socket?.readyState === WebSocket.OPEN) socket.send(JSON.stringify(message))
}

function open() {
  const own = new WebSocket(`${environments['2.0'].host.replace(/^http/, 'ws')}/push`)
  own.onopen = () => send({ type: 'init' })
  own.onmessage = ({ data }) => hear(JSON.parse(data))
  own.onclose = () => {
    socket = undefined
    const wasConnected = registerID !== ''
    registerID = ''
    if (wasConnected) tell('connection', { connectEnable: false })
  }
  socket = own
}

/** Browsers know no JPush; in development a small service of the simulated platform stands in for it. */
export const push: PushClient = {
  setLoggerEnable: () => {},
  init() {
    if (ENV !== 'dev') return
    if (socket) send({ type: 'init' })
    else open()
  },
  getRegistrationID: (callback) => callback({ registerID }),
  on(event, listener) {
    listeners[event].add(listener)
    return () => {
      listeners[event].delete(listener)
    }
  },
  setAlias: (request) => send({ type: 'setAlias', ...request }),
  deleteAlias: (request) => send({ type: 'deleteAlias', ...request }),
  setBadge: ({ badge }) => send({ type: 'setBadge', badge }),
  clearAllNotifications: () => send({ type: 'clearAll' }),
}
