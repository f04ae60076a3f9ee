import { createServer } from 'node:net'
import { parseArgs } from 'node:util'

const isFree = (port) =>
  new Promise((resolve) => {
    const server = createServer()
    server.once('error', () => resolve(false))
    server.listen(port, () => server.close(() => resolve(true)))
  })

/** The first port from this one on that nobody uses. */
export const freePort = async (port) => ((await isFree(port)) ? port : freePort(port + 1))

/** The simulated platform also listens on the next port. */
const hasRoom = async (port) => (await isFree(port)) && (await isFree(port && port + 1))

/** How npm was asked for what runs here. */
const command = () => {
  const name = process.env.npm_lifecycle_event ?? 'simulator'
  return name === 'start' ? 'npm start' : `npm run ${name}`
}

/** Ends a command before it begins when the simulated platform can't get the port that it would take. */
export async function requirePlatformPort() {
  const { values } = parseArgs({ options: { port: { type: 'string', default: '4300' } }, strict: false })
  const port = Number(values.port)
  if (!Number.isInteger(port) || port < 0 || port > 65_534) {
    console.error(`--port takes a number from 0 to 65534, not "${values.port}".`)
    process.exit(1)
  }
  if (await hasRoom(port)) return
  let other = port + 100
  while (!(await hasRoom(other))) other += 100
  console.error(`Port ${port} or ${port + 1} is taken. Take another one: ${command()} -- --port ${other}`)
  process.exit(1)
}
