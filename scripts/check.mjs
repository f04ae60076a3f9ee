// The quick checks: format, lint, types, import rules and unit tests.
import { installPackages } from './lib/install.mjs'
import { steps } from './lib/run.mjs'

await installPackages()
const { quickChecks } = await import('./lib/checks.mjs')
process.exitCode = (await steps(quickChecks)) ? 0 : 1
