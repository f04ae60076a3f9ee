import { execFileSync } from 'node:child_process'
import { accessSync, constants, existsSync, readFileSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { root } from './root.mjs'
import { run } from './run.mjs'

const packagesIn = (lockFile) => JSON.parse(readFileSync(join(root, lockFile), 'utf8')).packages

/** Whether every package of the lock file stands in node_modules, in its version. */
function isInstalled() {
  if (!existsSync(join(root, 'node_modules/.package-lock.json'))) return false
  const installed = packagesIn('node_modules/.package-lock.json')
  return Object.entries(packagesIn('package-lock.json')).every(
    ([path, { version, optional, link }]) =>
      !path.startsWith('node_modules/') ||
      optional ||
      (link ? existsSync(join(root, path)) : installed[path]?.version === version),
  )
}

/** Expo's tools run in Node.js 22.13 or newer. */
async function isNodeOld() {
  const [major, minor] = (await run('node', ['--version'], { capture: true })).slice(1).split('.').map(Number)
  return major < 22 || (major === 22 && minor < 13)
}

/** Installs the packages that are missing or outdated and, for this project alone, a Node.js that is new enough. */
export async function installPackages() {
  const install = (...args) => run('npm', [...args, '--no-audit', '--no-fund', '--loglevel=error'])
  if (!isInstalled()) {
    console.log('Installing packages …')
    await install('ci')
  }
  if (await isNodeOld()) {
    console.log('Installing a newer Node.js …')
    const system = `${process.platform}-${process.arch}`
    await install('install', '--no-save', `node-${system === 'darwin-arm64' ? `bin-${system}` : system}@24`)
  }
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
