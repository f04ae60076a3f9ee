import { connectionOptions, type MqttAddress, type MqttClient, toClient } from './mqttClient'

export type { MqttAddress, MqttClient }

/** Makes a client that is not connected yet. A browser reaches brokers over WebSocket alone. */
export async function createMqttClient(address: MqttAddress): Promise<MqttClient> {
  const { connect } = await import('mqtt')
  return toClient(connect(address.uri, connectionOptions(address)))
}
