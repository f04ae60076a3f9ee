import { readdirSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { join } from 'node:path'
import { root } from './root.mjs'
import { run } from './run.mjs'

const folder = join(root, 'e2e', 'journeys')

/** A journey that hangs fails then. The longest takes a few minutes, on a very busy machine half an hour. */
const LONGEST_MS = 60 * 60_000

/** Each keeps a browser and a platform busy besides itself; more of them would only wait for one another. */
const SIDE_BY_SIDE = Math.ceil(availableParallelism() / 2)

/** The names of the journeys with their features, or only of those that contain one of the words. */
export const journeysNamed = (words) =>
  readdirSync(folder, { recursive: true }).filter(
    (name) => name.endsWith('.ts') && (words.length === 0 || words.some((word) => name.includes(word))),
  )

export function journeys(names = journeysNamed([])) {
  const files = names.map((name) => join(folder, name))
  return {
    journeys: async () => {
      if (files.length === 0) throw new Error('No journey of that name.')
      try {
        const options = [`--test-concurrency=${SIDE_BY_SIDE}`, `--test-timeout=${LONGEST_MS}`, '--test-reporter=spec']
        const output = await run('node', ['--import', 'tsx', '--test', ...options, ...files], {
          capture: true,
        })
        return output.match(/^ℹ pass \d+$/m)?.[0]
      } catch (error) {
        // The report names all journeys first and tells the failures twice.
        error.output = error.output?.split('✖ failing tests:').at(-1)
        throw error
      }
    },
  }
}
