/**
 * Draws the pictures of the app; `README.md` here tells how to add one.
 *   npm run artwork                    every area: artwork/<area>.ts → src/assets/img/<area>/<name>.png
 *   npm run artwork -- home hub        some areas
 *   npm run artwork -- --sheet home    one overview of each area → dist/artwork/<area>.png
 */
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { basename, dirname, join } from 'node:path'
import { parseArgs } from 'node:util'
import { Resvg } from '@resvg/resvg-js'
import sharp from 'sharp'
import type { Picture } from './kit/picture'
import { sheet } from './kit/sheet'
import { fontFiles } from './kit/words'

/** Pixels in a file for one design point; `assetSize.cjs` tells the bundler. */
const DENSITY = 3

const project = join(__dirname, '..')

function draw({ width, height, body }: Picture, density: number): Buffer {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`
  const font = { loadSystemFonts: false, fontFiles }
  return new Resvg(svg, { fitTo: { mode: 'zoom', value: density }, font }).render().asPng()
}

/** A palette halves the files, but the wide soft gradients of a ground would show its steps. */
async function compress(image: Buffer): Promise<Buffer> {
  const { width = 0 } = await sharp(image).metadata()
  const palette = width < 250 * DENSITY
  return sharp(image).png({ palette, quality: 94, effort: 8, dither: 0.6, compressionLevel: 9 }).toBuffer()
}

/** Writes the file only if it differs, so that a run over everything leaves no trace. */
function update(file: string, content: Buffer): boolean {
  if (existsSync(file) && readFileSync(file).equals(content)) return false
  mkdirSync(dirname(file), { recursive: true })
  writeFileSync(file, content)
  console.log(`${file.slice(project.length + 1)}  ${(content.length / 1024).toFixed(1)} kB`)
  return true
}

async function main() {
  const { values, positionals } = parseArgs({ allowPositionals: true, options: { sheet: { type: 'boolean' } } })
  const areas = readdirSync(__dirname)
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts') && file !== 'render.ts')
    .map((file) => basename(file, '.ts'))

  let written = 0
  for (const area of positionals.length > 0 ? positionals : areas) {
    const pictures: Record<string, Picture> = require(`./${area}.ts`).default
    if (values.sheet) {
      update(join(project, 'dist/artwork', `${area}.png`), draw(sheet(pictures), 1.5))
      continue
    }
    for (const [name, picture] of Object.entries(pictures)) {
      if (update(join(project, 'src/assets/img', area, `${name}.png`), await compress(draw(picture, DENSITY))))
        written++
    }
  }
  if (!values.sheet) console.log(written === 0 ? 'Every picture is up to date.' : `${written} pictures written.`)
}

main().catch((error) => {
  console.error(error)
  process.exitCode = 1
})
