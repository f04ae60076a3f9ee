import { connectionOptions, type MqttAddress, type MqttClient, toClient } from './mqttClient'

export type { MqttAddress, MqttClient }

/** Makes a client that is not connected yet. */
export async function createMqttClient(address: MqttAddress): Promise<MqttClient> {
  const mqtt = await import('mqtt')
  const { protocol, hostname, port } = new URL(address.uri)
  const options = connectionOptions(address)
  if (protocol.startsWith('ws')) return toClient(mqtt.connect(address.uri, options))

  const { default: sockets } = await import('react-native-tcp-socket')
  const { tcpStream } = await import('./tcpStream')
  const secure = protocol === 'mqtts:'
  const target = { host: hostname, port: Number(port) || (secure ? 8883 : 1883) }
  const open = () => tcpStream(secure ? sockets.connectTLS(target) : sockets.createConnection(target, () => {}))
  return toClient(new mqtt.MqttClient(open, options))
}
