import { readdirSync, readFileSync, rmSync } from 'node:fs'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import { buildPhones, buildTamsu, buildWeb, webFolder } from './build.mjs'
import { root } from './root.mjs'
import { run } from './run.mjs'

const captured = { capture: true }

export const quickChecks = {
  'format and lint': () => run('biome', ['ci', '--colors=off', '--diagnostic-level=warn', '.'], captured),
  types: async () => {
    await run('tsc', ['--noEmit', '--pretty', 'false'], captured)
    // The pages once more, with no other functions than the oldest web view has.
    await run('tsc', ['--project', 'web-pages', '--noEmit', '--pretty', 'false'], captured)
  },
  'import rules': () =>
    run(
      'depcruise',
      ['--config', '.dependency-cruiser.cjs', '--output-type', 'err-long', 'src', 'src-v2', 'simulator', 'packages'],
      captured,
    ),
  'unit tests': async () =>
    (await run('jest', ['--ci', '--silent', '--reporters=summary'], captured)).match(/^Tests: .*$/m)?.[0],
}

/** What a browser loads before it can show the login page, gzipped. */
const START_BUDGET_KB = 770

/** Large libraries that only some screens need, each with a word that its code cannot do without. */
const onDemand = {
  '@antv/g6-core': 'registerNode',
  '@zxing/library': 'PDF417',
  echarts: '_echarts_instance_',
  mqtt: 'connack',
  'pdfjs-dist': 'GlobalWorkerOptions',
  'react-native-gesture-image-viewer': 'GestureViewer',
}

async function startSize() {
  const html = readFileSync(join(webFolder, 'index.html'), 'utf8')
  const scripts = [...html.matchAll(/<script[^>]+src="([^"]+)"/g)].map(([, path]) => path)
  const code = scripts.map((path) => readFileSync(join(webFolder, path)))
  const early = Object.keys(onDemand).filter((library) => code.some((text) => text.includes(onDemand[library])))
  if (early.length > 0) throw new Error(`Loaded at the start, where import() belongs: ${early.join(', ')}`)
  const kb = code.reduce((sum, text) => sum + gzipSync(text).length / 1000, 0)
  const text = `${kb.toFixed(0)} kB of ${START_BUDGET_KB} kB before the login page`
  if (kb > START_BUDGET_KB) throw new Error(`The app starts too heavy: ${text}`)
  return text
}

const releaseHosts = {
  ...Object.fromEntries(
    ['API', 'SUPPORT', 'STATIC', 'PROTOCOL', 'MQTT', 'AMAP', 'DEVICE_LABEL'].map((name) => [
      `EXPO_PUBLIC_${name}_HOST`,
      'https://platform.example',
    ]),
  ),
  EXPO_PUBLIC_QUESTIONNAIRE_URL: 'https://survey.example/tavio',
  EXPO_PUBLIC_AMAP_KEY: 'key',
}

export const bundles = {
  'web bundles': async () => {
    await buildWeb()
    await buildTamsu()
    return startSize()
  },
  'phone bundles': buildPhones,
  'Android release': async () => {
    const folder = join(root, 'dist', 'android')
    await run('expo', ['export', '--platform', 'android', '--output-dir', folder], { ...captured, env: releaseHosts })
    const code = readdirSync(join(folder, '_expo/static/js/android'))
    rmSync(folder, { recursive: true })
    return code.join(', ')
  },
  'phone projects': () => run('expo', ['prebuild', '--no-install', '--clean'], captured),
}
