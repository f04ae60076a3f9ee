import { connectionOptions, type MqttAddress, type MqttClient, toClient } from './mqttClient'
import { system } from './system'

export type { MqttAddress, MqttClient }

/** Whether a certificate made out to a name, or to "*." and the rest of it, is that of a host. */
export const isMadeOutTo = (host: string, name = '') =>
  name.toLowerCase() === host.toLowerCase() ||
  (name.startsWith('*.') &&
    host.includes('.') &&
    name.slice(1).toLowerCase() === host.slice(host.indexOf('.')).toLowerCase())

/**
 * Milliseconds for a connection to stand, fewer than the client itself waits. Android's sockets share two threads: while
 * both wait for a host, the begin and the end of the next connection queue up, and taken at once they end the app.
 */
const CONNECT_TIMEOUT = 20_000

/** Makes a client that is not connected yet. */
export async function createMqttClient(address: MqttAddress): Promise<MqttClient> {
  const mqtt = await import('mqtt')
  const { protocol, hostname, port } = new URL(address.uri)
  const options = connectionOptions(address)
  if (protocol.startsWith('ws')) return toClient(mqtt.connect(address.uri, options))

  const { default: sockets } = await import('react-native-tcp-socket')
  const { tcpStream } = await import('./tcpStream')
  const secure = protocol === 'mqtts:'
  const target = { host: hostname, port: Number(port) || (secure ? 8883 : 1883), connectTimeout: CONNECT_TIMEOUT }
  const open = () => {
    if (!secure) return tcpStream(sockets.createConnection(target, () => {}))
    const socket = sockets.connectTLS(target)
    return tcpStream(socket, async () => {
      // iOS has compared the names itself; Android's sockets take any valid certificate, whoever it belongs to.
      if (system() === 'ios') return
      const { subject } = (await socket.getPeerCertificate()) as { subject?: { CN?: string } }
      if (!isMadeOutTo(hostname, subject?.CN))
        throw new Error(`The certificate of ${hostname} belongs to somebody else.`)
    })
  }
  return toClient(new mqtt.MqttClient(open, options))
}
