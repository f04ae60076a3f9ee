// Looks for answers of the platform that a screen of the app as it is now cannot bear: npm run spoil -- <account> <Route>
import { installChromium, installPackages } from './lib/install.mjs'
import { run } from './lib/run.mjs'

await installPackages()
process.env.CHROMIUM = installChromium()
const { buildWeb } = await import('./lib/build.mjs')
await buildWeb()
await run('tsx', ['e2e/spoilFields.ts', ...process.argv.slice(2)])
