import { type AddressInfo, createServer, type Socket } from 'node:net'
import { DeviceEventEmitter, NativeModules } from 'react-native'
import { createMqttClient, isMadeOutTo, type MqttClient } from './mqtt'

// For phones the library ships modules that only a bundler reads.
jest.mock('mqtt', () => jest.requireActual('mqtt/index'))

/** The phone's part of the TCP library, which speaks in numbered sockets and Base64. */
function installPhoneSockets() {
  const { connect } = jest.requireActual('node:net')
  const sockets = new Map<number, Socket>()
  const events = DeviceEventEmitter
  const tell = (event: string, id: number, more = {}) => events.emit(event, { id, ...more })
  const end = (id: number) => sockets.get(id)?.destroy()
  NativeModules.TcpSockets = {
    addListener() {},
    removeListeners() {},
    connect(id: number, host: string, port: number) {
      const socket: Socket = connect(port, host, () => tell('connect', id, { connection: {} }))
      socket.on('data', (data) => tell('data', id, { data: data.toString('base64') }))
      socket.on('error', ({ message }) => tell('error', id, { error: message }))
      socket.on('close', () => tell('close', id, { error: false }))
      sockets.set(id, socket)
    },
    write(id: number, data: string, msgId: number) {
      sockets.get(id)?.write(Buffer.from(data, 'base64'), () => tell('written', id, { msgId }))
    },
    end,
    destroy: end,
  }
}

/** A broker that hands every message back to its sender. */
function startBroker() {
  const { generate, parser } = require('mqtt-packet')
  const server = createServer((socket) => {
    const packets = parser()
    packets.on('packet', ({ cmd, messageId, ...packet }: { cmd: string; messageId: number }) => {
      if (cmd === 'connect') socket.write(generate({ cmd: 'connack', returnCode: 0, sessionPresent: false }))
      if (cmd === 'subscribe') socket.write(generate({ cmd: 'suback', messageId, granted: [0] }))
      if (cmd === 'publish') socket.write(generate({ cmd, ...packet }))
    })
    socket.on('data', (data) => packets.parse(data))
  })
  return new Promise<typeof server>((resolve) => server.listen(0, () => resolve(server)))
}

const heard = (client: MqttClient, event: 'connect' | 'message' | 'closed') =>
  new Promise((resolve) => client.on(event, resolve))

beforeAll(installPhoneSockets)

test.each([
  ['mq.example.com', true],
  ['*.example.com', true],
  ['*.com', false],
  ['example.com', false],
  [undefined, false],
])('a certificate for %s serves mq.example.com: %s', (name, serves) => {
  expect(isMadeOutTo('MQ.example.com', name)).toBe(serves)
})

test('a phone reaches a broker over plain TCP', async () => {
  const broker = await startBroker()
  const { port } = broker.address() as AddressInfo
  const client = await createMqttClient({ uri: `mqtt://localhost:${port}`, clientId: 'phone' })
  expect(await client.isConnected()).toBe(false)

  const connected = heard(client, 'connect')
  client.connect()
  await connected
  expect(await client.isConnected()).toBe(true)

  const message = heard(client, 'message')
  client.subscribe('news', 0)
  client.publish('news', '{"text":"升级"}', 0, false)
  expect(await message).toEqual({ topic: 'news', data: '{"text":"升级"}' })

  const closed = heard(client, 'closed')
  client.disconnect()
  await closed
  expect(await client.isConnected()).toBe(false)
  broker.close()
})

test('a broker that is away is an ended connection, not a crash', async () => {
  const broker = await startBroker()
  const { port } = broker.address() as AddressInfo
  await new Promise((resolve) => broker.close(resolve))
  const client = await createMqttClient({ uri: `mqtt://localhost:${port}`, clientId: 'phone' })
  const closed = heard(client, 'closed')
  client.connect()
  await closed
  client.disconnect()
})

test('a broker that hangs up is left in peace longer after each attempt', async () => {
  let attempts = 0
  const gateway = createServer((socket) => {
    attempts += 1
    socket.destroy()
  })
  await new Promise<void>((resolve) => gateway.listen(0, resolve))
  const { port } = gateway.address() as AddressInfo
  const client = await createMqttClient({ uri: `mqtt://localhost:${port}`, clientId: 'phone' })
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] })
  try {
    let closed = heard(client, 'closed')
    client.connect()
    await closed
    closed = heard(client, 'closed')
    jest.advanceTimersByTime(10_000)
    await closed
    closed = heard(client, 'closed')
    jest.advanceTimersByTime(19_000)
    await new Promise(setImmediate)
    expect(attempts).toBe(2)
    jest.advanceTimersByTime(1000)
    await closed
    expect(attempts).toBe(3)
  } finally {
    jest.useRealTimers()
    client.disconnect()
    gateway.close()
  }
})
