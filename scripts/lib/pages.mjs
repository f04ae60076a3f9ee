import { mkdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { buildSync } from 'esbuild'
import { root } from './run.mjs'

const page = (script) => `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0,user-scalable=0">
<style>html, body { margin: 0; overflow: hidden; background: transparent; -webkit-tap-highlight-color: transparent }</style>
<div id="main"></div>
${script}
</html>
`

/** Builds the pages that the app shows in its web views. */
export function buildPages() {
  const { outputFiles } = buildSync({
    entryPoints: [join(root, 'web-pages/chart/index.ts')],
    bundle: true,
    minify: true,
    write: false,
    format: 'iife',
    // Many phones in China keep the web view that they were sold with.
    target: 'chrome73',
    legalComments: 'none',
  })
  const code = outputFiles[0].text

  // Browsers and Android load the script beside the page, and so can keep it compiled.
  const folder = join(root, 'public/pages')
  mkdirSync(folder, { recursive: true })
  writeFileSync(join(folder, 'chart.js'), code)
  writeFileSync(join(folder, 'tpl.html'), page('<script src="chart.js"></script>'))

  // iOS takes the page as one file out of the app's bundle.
  const inline = code.replaceAll('</script', '<\\/script')
  writeFileSync(join(root, 'src/components/chart/tpl.html'), page(`<script>${inline}</script>`))
}
