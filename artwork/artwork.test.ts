import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Picture } from './kit/picture'

const drawn = join(__dirname, '../src/assets/img')
const areas = readdirSync(__dirname).flatMap((file) => /^(?!.*\.test)(?!render)(.+)\.ts$/.exec(file)?.[1] ?? [])
const rows = areas.flatMap((area) => {
  const pictures: Record<string, Picture> = require(`./${area}.ts`).default
  return Object.entries(pictures).map(([name, picture]) => ({ file: `${area}/${name}.png`, picture }))
})

/** Width and height stand at the start of every PNG. */
function pixels(file: string): [number, number] {
  const head = readFileSync(join(drawn, file))
  return [head.readUInt32BE(16), head.readUInt32BE(20)]
}

test('every row is drawn at three pixels for a point, and every picture has its row', () => {
  const stale = rows.filter(({ file, picture: { width, height } }) => {
    if (!existsSync(join(drawn, file))) return true
    const [wide, high] = pixels(file)
    return Math.abs(wide - 3 * width) > 1 || Math.abs(high - 3 * height) > 1
  })
  expect(stale.map(({ file }) => file)).toEqual([])
  const files = areas.flatMap((area) => readdirSync(join(drawn, area)).map((name) => `${area}/${name}`))
  expect(files.sort()).toEqual(rows.map(({ file }) => file).sort())
})
