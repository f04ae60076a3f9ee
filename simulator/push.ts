import type { WebSocket } from 'ws'

interface Device {
  registerID: string
  alias: string
  badge: number
  socket: WebSocket
}

interface Message {
  type: string
  alias?: string
  sequence?: number
  badge?: number
}

/** The push service: browsers connect to it as phones do to the real one. */
export class PushService {
  private devices: Device[] = []
  private counter = 0
  /** Tapped while no app was running: the one that it starts gets it. */
  private waiting: object | undefined

  /** Users whose devices are registered now. */
  get aliases() {
    return this.devices.map(({ alias }) => alias).filter(Boolean)
  }

  get badges() {
    return this.devices.map(({ badge }) => badge)
  }

  connect(socket: WebSocket) {
    this.counter += 1
    const device: Device = { registerID: `browser-${this.counter}`, alias: '', badge: 0, socket }
    this.devices.push(device)
    socket.on('message', (text) => this.hear(device, JSON.parse(String(text)) as Message))
    socket.on('close', () => {
      this.devices = this.devices.filter((other) => other !== device)
    })
  }

  /** Taps a notification on the devices of a user, or on all. Answers how many apps were running. */
  tap(extras: { pageKey: string; params?: object }, alias?: string) {
    const devices = this.devices.filter((device) => alias === undefined || device.alias === alias)
    const params = JSON.stringify(extras.params ?? {})
    const tapped = { type: 'notification', notificationEventType: 'notificationOpened', extras: { ...extras, params } }
    for (const { socket } of devices) tell(socket, tapped)
    if (this.devices.length === 0) this.waiting = tapped
    return devices.length
  }

  private hear(device: Device, { type, alias = '', sequence = 0, badge = 0 }: Message) {
    switch (type) {
      case 'init':
        tell(device.socket, { type: 'connect', connectEnable: true, registerID: device.registerID })
        if (this.waiting) tell(device.socket, this.waiting)
        this.waiting = undefined
        break
      case 'setAlias':
      case 'deleteAlias':
        device.alias = type === 'setAlias' ? alias : ''
        return tell(device.socket, { type: 'alias', code: 0, sequence, alias: device.alias })
      case 'setBadge':
        device.badge = badge
    }
  }
}

const tell = (socket: WebSocket, message: object) => socket.send(JSON.stringify(message))
