import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { basename, join } from 'node:path'
import buildSettings from '../../src/config/buildSettings.cjs'
import { buildPages } from './pages.mjs'
import { root } from './root.mjs'
import { run } from './run.mjs'

const sources = [
  'app.config.ts',
  'babel.config.js',
  'index.ts',
  'package-lock.json',
  'packages',
  'public',
  'src',
  'src-v2',
  'web-pages',
]

function newest(path) {
  if (!existsSync(path)) return 0
  const stat = statSync(path)
  if (!stat.isDirectory()) return stat.mtimeMs
  return Math.max(stat.mtimeMs, ...readdirSync(path).map((name) => newest(join(path, name))))
}

/** Builds the app into a folder unless the last build there had the same settings and is newer than its sources. */
async function build(folder, options, env = {}) {
  const note = join(folder, 'settings.json')
  const settings = buildSettings({ ...process.env, ...env })
  const isSame = existsSync(note) && readFileSync(note, 'utf8') === settings
  if (isSame && statSync(note).mtimeMs > Math.max(...sources.map((name) => newest(join(root, name))))) return
  console.log(`Building the app (${basename(folder)}) …`)
  buildPages()
  await run('expo', ['export', ...options, '--output-dir', folder], {
    capture: true,
    // The settings in `.env.local` are those of a phone's release.
    env: { EXPO_PUBLIC_APP_ENV: 'dev', EXPO_NO_DOTENV: '1', ...env },
  })
  writeFileSync(note, settings)
}

export const webFolder = join(root, 'dist', 'web')

export const buildWeb = () => build(webFolder, ['--platform', 'web'])

/** The edition with a form for each type of task. After the usual build only little is left to do. */
export const buildTamsu = () =>
  build(join(root, 'dist', 'tamsu'), ['--platform', 'web'], { EXPO_PUBLIC_BRAND: 'tamsu' })

/** The code of both phone systems, as text that any engine runs. */
export const buildPhones = () =>
  build(join(root, 'dist', 'phone'), ['--platform', 'android', '--platform', 'ios', '--no-bytecode', '--no-minify'])
