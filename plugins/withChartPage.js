const { copyFile, mkdir } = require('node:fs/promises')
const { join } = require('node:path')
const { withDangerousMod } = require('expo/config-plugins')

/** Puts the chart page among the files of the Android app. */
module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    async (android) => {
      const { platformProjectRoot, projectRoot } = android.modRequest
      const { buildPages } = await import('../scripts/lib/pages.mjs')
      buildPages()
      const assets = join(platformProjectRoot, 'app/src/main/assets')
      await mkdir(assets, { recursive: true })
      for (const name of ['tpl.html', 'chart.js']) {
        await copyFile(join(projectRoot, 'public/pages', name), join(assets, name))
      }
      return android
    },
  ])
