import { execFileSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { accessSync, constants, existsSync, readFileSync, writeFileSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { root, run } from './run.mjs'

/** Installs the packages when there are none, or when the lock file has changed since. */
export async function installPackages() {
  const marker = join(root, 'node_modules', '.installed')
  const lock = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex')
  if (existsSync(marker) && readFileSync(marker, 'utf8') === lock) return
  console.log('Installing packages …')
  await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'])
  writeFileSync(marker, lock)
}

function onPath(name) {
  return (process.env.PATH ?? '')
    .split(delimiter)
    .map((folder) => join(folder, name))
    .find((path) => {
      try {
        accessSync(path, constants.X_OK)
        return true
      } catch {
        return false
      }
    })
}

const findChromium = () =>
  process.env.CHROMIUM ?? ['chromium', 'chromium-browser', 'google-chrome', 'chrome'].map(onPath).find(Boolean)

/** The browser that the journeys drive: the setting CHROMIUM, one on the PATH, or Debian's package when we may install it. */
export function installChromium() {
  const found = findChromium()
  if (found) return found
  if (process.getuid?.() === 0 && onPath('apt-get')) {
    console.log('Installing Chromium …')
    const quietly = { stdio: 'ignore' }
    execFileSync('apt-get', ['update'], quietly)
    execFileSync('apt-get', ['install', '-y', 'chromium', 'fonts-noto-cjk'], quietly)
    const installed = findChromium()
    if (installed) return installed
  }
  throw new Error('No Chromium found. Install one, or name its path in the setting CHROMIUM.')
}
