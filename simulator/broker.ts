import type { Aedes } from 'aedes'
import { createWebSocketStream, type WebSocket } from 'ws'

const PAGE_VIEWS = 'vexa/platform/user-operation-log'

/** The message broker. It starts with its first client. */
export class Broker {
  /** The page views that the app reported. */
  readonly tracked: Record<string, unknown>[] = []
  private broker?: Promise<Aedes>

  async connect(socket: WebSocket) {
    // At once: the client speaks before the broker has started.
    const stream = createWebSocketStream(socket)
    this.broker ??= this.start()
    const broker = await this.broker
    broker.handle(stream)
  }

  async publish(topic: string, message: object) {
    const broker = await this.broker
    broker?.publish(
      { cmd: 'publish', topic, payload: JSON.stringify(message), qos: 0, retain: false, dup: false },
      (error) => error && console.error(error),
    )
  }

  async stop() {
    const broker = await this.broker
    broker?.close()
  }

  private async start() {
    const { Aedes } = await import('aedes')
    const broker = await Aedes.createBroker()
    broker.on('publish', ({ topic, payload }) => {
      if (topic === PAGE_VIEWS) this.tracked.push(JSON.parse(payload.toString()))
    })
    return broker
  }
}
