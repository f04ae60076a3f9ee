// Runs journeys: all of them, or those whose names contain a given word.
import { join } from 'node:path'
import { installChromium, installPackages } from './lib/install.mjs'
import { journeys, journeysNamed } from './lib/journeys.mjs'
import { steps } from './lib/run.mjs'

await installPackages()
process.env.CHROMIUM = installChromium()
const { buildPhones, buildTamsu, buildWeb } = await import('./lib/build.mjs')
const names = journeysNamed(process.argv.slice(2))
await Promise.all([buildWeb(), names.includes(join('app', 'phone.ts')) && buildPhones()])
if (names.includes(join('tasks', 'tamsu.ts'))) await buildTamsu()
process.exitCode = (await steps(journeys(names))) ? 0 : 1
