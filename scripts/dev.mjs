// Daily work: the app with fast refresh, behind the simulated platform.
import { installPackages } from './lib/install.mjs'
import { freePort, requirePlatformPort } from './lib/ports.mjs'
import { run } from './lib/run.mjs'

await requirePlatformPort('npm run dev')
await installPackages()
const { buildPages } = await import('./lib/pages.mjs')
buildPages()
const metro = await freePort(8081)
await Promise.race([
  run('expo', ['start', '--web', '--port', String(metro)], { env: { EXPO_PUBLIC_APP_ENV: 'dev', BROWSER: 'none' } }),
  run('tsx', ['watch', 'simulator/main.ts', '--app', `http://localhost:${metro}`, ...process.argv.slice(2)]),
])
// One is of no use without the other.
process.exit()
