import { extname } from 'node:path'
import { deflateSync } from 'node:zlib'
import { type EmblemName, emblem } from '../../artwork/kit/emblem'
import { type Picture, stack } from '../../artwork/kit/picture'
import { landscape, tone } from '../../artwork/kit/scene'
import { types } from '../http/app'
import { samples } from '../world/files'
import type { World } from '../world/world'
import { page } from './page'
import { render } from './pictures'
import { text } from './text'

interface Answer {
  status: number
  type: string
  content: string | Buffer
}

const photo = (of: EmblemName) => () =>
  stack(landscape({ width: 480, height: 360, tone: tone.blue, horizon: 250, panels: of === 'pv' }), {
    picture: emblem(of, 150),
    x: 165,
    y: 92,
  })

const photos: Record<(typeof samples.pictures)[number], () => Picture> = {
  'roof.png': photo('pv'),
  'inverter.png': photo('inverter'),
  'cabinet.png': photo('cabinet'),
  'meter.png': photo('meter'),
}

/** What the pages of the sample documents are called, and their chapters. */
const sheets = {
  project: ['光伏电站项目资料', '项目概况', '设备清单', '施工与验收', '双方签章'],
  statement: ['光伏电费结算单', '结算周期', '分时电量与单价', '电表示数', '双方签章'],
  invoice: ['电子发票', '购买方', '销售方', '项目与金额', '开票人'],
} as const

const sheet = ([title, ...chapters]: readonly string[]): Picture => ({
  width: 595,
  height: 842,
  body: `<path fill="#fff" d="M0 0h595v842H0z"/>
    ${text(297, 120, title ?? '', { size: 26, color: '#212121', bold: true })}
    ${text(297, 156, '（样本文件，仅供演示）', { size: 13, color: '#969799' })}
    ${chapters
      .map(
        (chapter, index) =>
          text(72, 220 + 130 * index, `${'一二三四'[index]}、${chapter}`, {
            size: 16,
            color: '#212121',
            bold: true,
            anchor: 'start',
          }) +
          [0, 1, 2]
            .map((line) => `<path stroke="#DCDEE0" d="M72 ${250 + 130 * index + 26 * line}h${line < 2 ? 451 : 260}"/>`)
            .join(''),
      )
      .join('')}`,
})

/** A document of one page that holds a picture: so Chinese text needs no font of the reader's. */
async function pdfOf(picture: Picture) {
  const image = await render(picture, 2 * picture.width)
  const { pixels } = image
  const colors = Buffer.alloc((pixels.length / 4) * 3)
  // Without the opacity, which is the last of the four.
  for (let from = 0, to = 0; from < pixels.length; from += 4, to += 3) pixels.copy(colors, to, from, from + 3)
  const stream = (entries: string, content: Buffer) =>
    Buffer.concat([Buffer.from(`<<${entries}/Length ${content.length}>>stream\n`), content, Buffer.from('\nendstream')])
  const size = `${picture.width} ${picture.height}`
  const objects = [
    Buffer.from('<</Type/Catalog/Pages 2 0 R>>'),
    Buffer.from('<</Type/Pages/Kids[3 0 R]/Count 1>>'),
    Buffer.from(
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${size}]/Contents 4 0 R/Resources<</XObject<</Sheet 5 0 R>>>>>>`,
    ),
    stream('', Buffer.from(`${picture.width} 0 0 ${picture.height} 0 0 cm/Sheet Do`)),
    stream(
      `/Type/XObject/Subtype/Image/Width ${image.width}/Height ${image.height}/ColorSpace/DeviceRGB/BitsPerComponent 8/Filter/FlateDecode`,
      deflateSync(colors),
    ),
  ]
  let file = Buffer.from('%PDF-1.4\n')
  const places = objects.map((object, index) => {
    const place = file.length
    file = Buffer.concat([file, Buffer.from(`${index + 1} 0 obj`), object, Buffer.from('\nendobj\n')])
    return `${String(place).padStart(10, '0')} 00000 n \n`
  })
  const end = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}trailer<</Size ${objects.length + 1}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF`
  return Buffer.concat([file, Buffer.from(end)])
}

async function contentOf(key: string, { uploads }: World) {
  const upload = uploads.get(key)
  if (upload) return upload.content
  if (key === samples.document) return pdfOf(sheet(sheets.project))
  if (key === samples.statement) return pdfOf(sheet(sheets.statement))
  if (key === samples.invoice) return pdfOf(sheet(sheets.invoice))
  if (key === samples.scannedInvoice) return (await render(sheet(sheets.invoice), 960)).asPng()
  const draw = Object.entries(photos).find(([name]) => name === key)?.[1]
  return draw && (await render(draw(), 960)).asPng()
}

/** What stands at the address of a stored file: the file, or a page that says why not. */
export async function storedFile(url: URL, world: World): Promise<Answer> {
  const failed = (status: number, title: string) => ({
    status,
    type: 'text/html; charset=utf-8',
    content: page({ title, body: `<p class="soft">${title}</p>` }),
  })
  const key = world.files.keyAt(url)
  if (!key) return failed(403, '链接已失效')
  const content = await contentOf(key, world)
  if (!content) return failed(404, '文件不存在')
  // The parts of a form don't tell what they are.
  return { status: 200, type: types[extname(key).toLowerCase()] ?? 'application/octet-stream', content }
}
