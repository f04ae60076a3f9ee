import { copyFile, mkdir } from 'node:fs/promises'
import { join } from 'node:path'
import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins'

async function buildPages() {
  const pages = await import('../scripts/lib/pages.mjs')
  pages.buildPages()
}

/** Builds the pages of web views. Android reads them from the app's own files, iOS from the bundle. */
export const withWebPages: ConfigPlugin = (config) => {
  const changed = withDangerousMod(config, [
    'android',
    async (android) => {
      await buildPages()
      const { platformProjectRoot, projectRoot } = android.modRequest
      const assets = join(platformProjectRoot, 'app/src/main/assets')
      await mkdir(assets, { recursive: true })
      for (const name of ['tpl.html', 'chart.js', 'g6.html', 'graph.js']) {
        await copyFile(join(projectRoot, 'public/pages', name), join(assets, name))
      }
      return android
    },
  ])
  return withDangerousMod(changed, [
    'ios',
    async (ios) => {
      await buildPages()
      return ios
    },
  ])
}
