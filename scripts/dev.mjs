// Daily work: the app with fast refresh, behind the simulated platform.
import { setTimeout as wait } from 'node:timers/promises'
import { installPackages } from './lib/install.mjs'
import { freePort, requirePlatformPort } from './lib/ports.mjs'
import { run } from './lib/run.mjs'

await requirePlatformPort()
await installPackages()
const { buildPages } = await import('./lib/pages.mjs')
buildPages()
const port = await freePort(8081)
const metro = `http://localhost:${port}`

/** Waits for Metro, so that the address to open is the last one told. Metro alone hears the keys, such as Ctrl-C. */
async function servePlatform() {
  while (!(await fetch(`${metro}/status`).catch(() => false))) await wait(200)
  await run('tsx', ['watch', 'simulator/main.ts', '--app', metro, ...process.argv.slice(2)], { stdin: 'ignore' })
}

await Promise.race([
  run('expo', ['start', '--web', '--port', String(port)], {
    env: { EXPO_PUBLIC_APP_ENV: 'dev', EXPO_NO_DOTENV: '1', EXPO_NO_QR_CODE: '1', BROWSER: 'none' },
  }),
  servePlatform(),
])
// One is of no use without the other.
process.exit()
