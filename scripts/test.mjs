// Everything that must hold before a change lands.
import { installChromium, installPackages } from './lib/install.mjs'
import { steps } from './lib/run.mjs'

await installPackages()
const { bundles, quickChecks } = await import('./lib/checks.mjs')
const { journeys } = await import('./lib/journeys.mjs')
process.env.CHROMIUM = installChromium()

/**
 * Runs the groups in order and stops at the first that fails: after a failed quick check, neither
 * the bundles nor the journeys run.
 */
const passed = (await steps(quickChecks)) && (await steps(bundles)) && (await steps(journeys()))
process.exitCode = passed ? 0 : 1
