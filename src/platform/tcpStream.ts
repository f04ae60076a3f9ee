import { Duplex } from 'readable-stream'

/** What the phone's sockets and Node's have in common. */
export interface TcpSocket {
  on(event: 'connect', listener: () => void): unknown
  on(event: 'data', listener: (data: Uint8Array | string) => void): unknown
  /** A phone tells the message alone. */
  on(event: 'error', listener: (error: Error | string) => void): unknown
  on(event: 'close', listener: () => void): unknown
  write(data: Uint8Array, encoding: undefined, done: (error?: Error | null) => void): unknown
  end(): unknown
  destroy(): unknown
}

/**
 * A socket as the stream that the MQTT client reads and writes. `trust` rejects when the other side is not the one that
 * was meant: then nothing is written at all.
 */
export function tcpStream(socket: TcpSocket, trust = async () => {}): Duplex {
  // The phone's sockets refuse what is written before they stand.
  const connected = new Promise<void>((resolve) => socket.on('connect', resolve)).then(trust)
  connected.catch((error) => stream.destroy(error))
  const stream = new Duplex({
    read() {},
    write: async (data, _encoding, done) => {
      await connected.catch(() => undefined)
      if (!stream.destroyed) socket.write(data, undefined, done)
    },
    final: (done) => {
      socket.end()
      done()
    },
    destroy: (error, done) => {
      socket.destroy()
      done(error)
    },
  })
  socket.on('data', (data) => stream.push(data))
  socket.on('error', (error) => stream.destroy(error instanceof Error ? error : new Error(error)))
  socket.on('close', () => stream.destroy())
  return stream
}
