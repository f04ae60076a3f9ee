import { existsSync, readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { buildPages } from './pages.mjs'
import { root, tool } from './run.mjs'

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

export const webFolder = join(root, 'dist', 'web')

/** Builds the app for the browser unless the last build is newer than its sources. */
export async function buildWeb() {
  const built = join(webFolder, 'metadata.json')
  if (existsSync(built) && statSync(built).mtimeMs > Math.max(...sources.map((name) => newest(join(root, name)))))
    return
  buildPages()
  await tool('expo', ['export', '--platform', 'web', '--output-dir', webFolder], {
    capture: true,
    env: { EXPO_PUBLIC_APP_ENV: 'dev' },
  })
}
