// Runs browser journeys: all of them, or those whose names contain a given word.
import { installChromium, installPackages } from './lib/install.mjs'
import { journeys } from './lib/journeys.mjs'
import { steps } from './lib/run.mjs'

await installPackages()
process.env.CHROMIUM = installChromium()
const { buildWeb } = await import('./lib/build.mjs')
await buildWeb()
process.exitCode = (await steps(journeys(process.argv.slice(2)))) ? 0 : 1
