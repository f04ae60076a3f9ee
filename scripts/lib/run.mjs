import { spawn } from 'node:child_process'
import { fileURLToPath } from 'node:url'

export const root = fileURLToPath(new URL('../..', import.meta.url))

const quiet = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_UPDATE_CHECK: '1', FORCE_COLOR: '0' }

/** Runs a command to its end. With `capture` its output is returned, otherwise shown as it comes. */
export function run(command, args, { capture = false, env = {} } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      cwd: root,
      env: { ...process.env, ...quiet, ...env },
      stdio: capture ? ['ignore', 'pipe', 'pipe'] : 'inherit',
    })
    let output = ''
    child.stdout?.on('data', (text) => {
      output += text
    })
    child.stderr?.on('data', (text) => {
      output += text
    })
    child.on('error', reject)
    child.on('close', (code) => {
      if (code === 0) resolve(output)
      else reject(Object.assign(new Error(`${command} ${args.join(' ')} ended with ${code}`), { output }))
    })
  })
}

/** Runs a tool of this project (from node_modules/.bin). */
export const tool = (name, args, options) => run(process.execPath, [binary(name), ...args], options)

function binary(name) {
  const paths = {
    biome: '@biomejs/biome/bin/biome',
    depcruise: 'dependency-cruiser/bin/dependency-cruise.mjs',
    expo: 'expo/bin/cli',
    jest: 'jest/bin/jest.js',
    tsc: 'typescript/bin/tsc',
    tsx: 'tsx/dist/cli.mjs',
  }
  return fileURLToPath(new URL(`node_modules/${paths[name]}`, new URL('../../', import.meta.url)))
}

/** Runs named steps side by side and prints one line each, below them what failed. Answers whether all passed. */
export async function steps(list) {
  const failures = []
  await Promise.all(
    Object.entries(list).map(async ([name, work]) => {
      const start = Date.now()
      const seconds = () => `${((Date.now() - start) / 1000).toFixed(1)} s`
      try {
        const note = (await work())?.trim()
        console.log(`✓ ${name} (${seconds()})${note && note.length < 200 ? `: ${note}` : ''}`)
      } catch (error) {
        console.log(`✗ ${name} (${seconds()})`)
        failures.push(`✗ ${name}\n\n${(error.output ?? error.stack).trim()}`)
      }
    }),
  )
  for (const failure of failures) console.log(`\n${failure}`)
  return failures.length === 0
}
