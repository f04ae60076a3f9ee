// Daily work: the app with fast refresh, behind the simulated platform.
import { installPackages } from './lib/install.mjs'
import { tool } from './lib/run.mjs'

const metro = 8081
await installPackages()
const { buildPages } = await import('./lib/pages.mjs')
buildPages()
await Promise.race([
  tool('expo', ['start', '--web', '--port', String(metro)], { env: { EXPO_PUBLIC_APP_ENV: 'dev', BROWSER: 'none' } }),
  tool('tsx', ['watch', 'simulator/main.ts', '--app', `http://localhost:${metro}`, ...process.argv.slice(2)]),
])
