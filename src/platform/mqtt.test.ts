import { type AddressInfo, createServer } from 'node:net'
import { createMqttClient, type MqttClient } from './mqtt'

// The phone's sockets speak as Node's do.
jest.mock('react-native-tcp-socket', () => ({ __esModule: true, default: jest.requireActual('node:net') }))
// For phones the library ships modules that only a bundler reads.
jest.mock('mqtt', () => jest.requireActual('mqtt/index'))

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
