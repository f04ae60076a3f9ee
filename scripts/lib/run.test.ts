import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { setTimeout as wait } from 'node:timers/promises'
import { pathToFileURL } from 'node:url'

const tools = pathToFileURL(`${__dirname}/run.mjs`).href
const idle = 'console.log(process.pid); setInterval(() => {}, 1000)'

test.each([
  ['is told to end', ''],
  ['ends after one of two commands', `await run(process.execPath, ['-e', '']); process.exit()`],
  ['meets a command that fails', `await run(process.execPath, ['-e', 'process.exit(3)'])`],
])('nothing stays behind a script that %s', async (_case, rest) => {
  const code = `import { run } from '${tools}'; run(process.execPath, ['-e', '${idle}']); ${rest}`
  const script = spawn(process.execPath, ['--input-type=module', '-e', code], { stdio: ['ignore', 'pipe', 'ignore'] })
  const closed = once(script.stdout, 'close').then(() => 'ended')
  const [pid] = await Promise.race([once(script.stdout, 'data'), closed])
  if (!rest) script.kill()
  // The idle command holds the output open for as long as it runs.
  const outcome = await Promise.race([closed, wait(30_000, 'left behind', { ref: false })])
  if (outcome !== 'ended') process.kill(Number(pid))
  expect(outcome).toBe('ended')
})
