// Takes pictures of screens of the app as it is now: npm run picture -- <account> <Route>
import { installChromium, installPackages } from './lib/install.mjs'
import { run } from './lib/run.mjs'

await installPackages()
process.env.CHROMIUM = installChromium()
const { buildWeb } = await import('./lib/build.mjs')
const options = process.argv.slice(2)
if (!options.includes('--app')) await buildWeb()
await run('tsx', ['e2e/picture.ts', ...options])
