// Builds the app and an empty one with the same libraries, and measures them side by side.
import { join } from 'node:path'
import { installChromium, installPackages } from './lib/install.mjs'
import { root } from './lib/root.mjs'
import { run } from './lib/run.mjs'

await installPackages()
process.env.CHROMIUM = installChromium()
const { buildWeb, webFolder } = await import('./lib/build.mjs')
const emptyFolder = join(root, 'dist', 'empty-app')
console.log('Building both apps …')
await buildWeb()
await run('expo', ['export', '--platform', 'web', '--output-dir', emptyFolder, join(root, 'e2e/empty-app')], {
  capture: true,
})
await run('tsx', ['e2e/bench.ts', webFolder, emptyFolder])
