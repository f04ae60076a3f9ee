import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { buildSync } from 'esbuild'
import { root } from './root.mjs'

const page = (script) => `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0,user-scalable=0">
<style>html, body { margin: 0; overflow: hidden; background: transparent; -webkit-tap-highlight-color: transparent }</style>
<div id="main"></div>
${script}
</html>
`

// Browsers and Android load the script beside the page, and so can keep it compiled.
const folder = join(root, 'public/pages')

/** An equal file keeps its time: a build that is newer is still up to date, and one that reads it is not disturbed. */
function write(path, text) {
  if (!existsSync(path) || readFileSync(path, 'utf8') !== text) writeFileSync(path, text)
}

/** Builds `<script>.js` and its page, and the same in one file for iOS, which takes it out of the app's bundle. */
function buildPage(script, html, alias) {
  const { outputFiles } = buildSync({
    entryPoints: [join(root, 'web-pages', script, 'index.ts')],
    alias,
    bundle: true,
    minify: true,
    write: false,
    format: 'iife',
    // Many phones in China keep the web view that they were sold with: this is Android 8's.
    target: 'chrome58',
    legalComments: 'none',
  })
  const code = outputFiles[0].text
  write(join(folder, `${script}.js`), code)
  write(join(folder, html), page(`<script src="${script}.js"></script>`))

  const inline = code.replaceAll('</script', '<\\/script')
  write(join(root, 'src/components', script, html), page(`<script>${inline}</script>`))
}

/** Builds the pages that the app shows in its web views. */
export function buildPages() {
  mkdirSync(folder, { recursive: true })
  buildPage('chart', 'tpl.html')

  const unused = join(root, 'web-pages/graph/unusedLayouts.cjs')
  buildPage('graph', 'g6.html', {
    '@antv/layout/lib': unused,
    '@antv/layout': unused,
    '@antv/algorithm': unused,
  })
}
