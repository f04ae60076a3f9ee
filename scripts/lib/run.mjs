import { spawn } from 'node:child_process'
import { delimiter, join } from 'node:path'
import { root } from './root.mjs'

const quiet = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_UPDATE_CHECK: '1', FORCE_COLOR: '0' }

/** Commands of the packages come first, among them a newer Node.js where this machine has an old one. */
const PATH = [join(root, 'node_modules/.bin'), process.env.PATH].join(delimiter)

const children = new Set()

// However this process ends, what it has started ends, too.
process.on('exit', () => {
  for (const child of children) child.kill()
})
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(1))

// npm hands a signal to the shell between it and this process alone, which ends without a word.
const shell = process.ppid
if (process.env.npm_lifecycle_event) setInterval(() => process.ppid === shell || process.exit(1), 500).unref()

// A command that failed has said why.
process.on('uncaughtException', (error) => {
  console.error(error.output ?? error)
  process.exit(1)
})

/** Runs a command to its end. With `capture` its output is returned, otherwise shown as it comes. */
export function run(command, args, { capture = false, stdin = 'inherit', env = {} } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      cwd: root,
      env: { ...process.env, ...quiet, PATH, ...env },
      stdio: capture ? ['ignore', 'pipe', 'pipe'] : [stdin, 'inherit', 'inherit'],
    })
    children.add(child)
    let output = ''
    child.stdout?.on('data', (text) => {
      output += text
    })
    child.stderr?.on('data', (text) => {
      output += text
    })
    child.on('error', reject)
    child.on('close', (code) => {
      children.delete(child)
      if (code === 0) resolve(output)
      else reject(Object.assign(new Error(`${command} ${args.join(' ')} ended with ${code}`), { output }))
    })
  })
}

/** Runs named steps side by side and tells how each ends as soon as it does. Answers whether all passed. */
export async function steps(list) {
  const results = await Promise.all(
    Object.entries(list).map(async ([name, work]) => {
      const start = Date.now()
      const seconds = () => `${((Date.now() - start) / 1000).toFixed(1)} s`
      try {
        const note = (await work())?.trim()
        console.log(`✓ ${name} (${seconds()})${note && note.length < 200 ? `: ${note}` : ''}`)
        return true
      } catch (error) {
        console.log(`✗ ${name} (${seconds()})\n\n${(error.output ?? error.stack).trim()}\n`)
        return false
      }
    }),
  )
  return results.every(Boolean)
}
