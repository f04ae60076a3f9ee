import type { MqttClient as Connection } from 'mqtt'

export interface MqttAddress {
  /** Such as "mqtt://host:1883", "mqtts://…", "ws://host/mqtt". */
  uri: string
  clientId: string
}

export interface MqttEvents {
  connect: undefined
  message: { topic: string; data: string }
  closed: undefined
  error: Error
}

type QoS = 0 | 1 | 2

/** A connection to a broker. Once opened, it comes back by itself after a loss, until `disconnect`. */
export interface MqttClient {
  connect(): void
  disconnect(): void
  isConnected(): Promise<boolean>
  subscribe(topic: string, qos: QoS): void
  publish(topic: string, text: string, qos: QoS, retained: boolean): void
  on<Event extends keyof MqttEvents>(event: Event, listener: (data: MqttEvents[Event]) => void): void
}

/** Milliseconds from a lost connection to the next attempt. */
const RETRY = 10_000
/**
 * Each attempt in vain doubles them up to this. On Android each that reaches a host leaves two threads behind: a broker
 * that is down behind its gateway would end the app in time.
 */
const LONGEST_RETRY = 5 * 60_000

export const connectionOptions = ({ clientId }: MqttAddress) => ({
  clientId,
  manualConnect: true,
  reconnectPeriod: RETRY,
  // Or it would make all 65,536 two-byte numbers beforehand.
  writeCache: false,
})

export function toClient(connection: Connection): MqttClient {
  type Listeners = { [Event in keyof MqttEvents]: ((data: MqttEvents[Event]) => void)[] }
  const listeners: Listeners = { connect: [], message: [], closed: [], error: [] }
  const tell = <Event extends keyof MqttEvents>(event: Event, data: MqttEvents[Event]) => {
    for (const listener of listeners[event]) listener(data)
  }
  connection.on('connect', () => {
    connection.options.reconnectPeriod = RETRY
    tell('connect', undefined)
  })
  connection.on('close', () => {
    // The connection has begun to wait for the next attempt; this is for the one after it.
    connection.options.reconnectPeriod = Math.min(2 * (connection.options.reconnectPeriod ?? RETRY), LONGEST_RETRY)
    tell('closed', undefined)
  })
  connection.on('error', (error) => tell('error', error))
  connection.on('message', (topic, payload) => tell('message', { topic, data: payload.toString() }))

  let opened = false
  return {
    connect() {
      if (!opened) connection.connect()
      opened = true
    },
    disconnect: () => {
      connection.end(true)
    },
    isConnected: async () => connection.connected,
    subscribe: (topic, qos) => {
      connection.subscribe(topic, { qos })
    },
    publish: (topic, text, qos, retain) => {
      connection.publish(topic, text, { qos, retain })
    },
    on: (event, listener) => {
      listeners[event].push(listener)
    },
  }
}
