// The quick checks: format, lint, types, import rules and unit tests.

import { quickChecks } from './lib/checks.mjs'
import { installPackages } from './lib/install.mjs'
import { steps } from './lib/run.mjs'

await installPackages()
process.exitCode = (await steps(quickChecks)) ? 0 : 1
