// Installs what is missing, builds the app for the browser and serves it with the simulated platform.
import { installPackages } from './lib/install.mjs'
import { requirePlatformPort } from './lib/ports.mjs'
import { run } from './lib/run.mjs'

await requirePlatformPort()
await installPackages()
const { buildWeb, webFolder } = await import('./lib/build.mjs')
await buildWeb()
await run('tsx', ['simulator/main.ts', '--app', webFolder, ...process.argv.slice(2)])
