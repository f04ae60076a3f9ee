import { type Picture, renamed, scaled } from './picture'

const LABEL = 26
const GAP = 12
const WIDTH = 1200

/** All pictures of an area with their names, to judge them side by side; white ones stand on a dark ground. */
export function sheet(pictures: Record<string, Picture>): Picture {
  let x = GAP
  let y = GAP
  let rowHeight = 0
  const cells = Object.entries(pictures).map(([name, picture]) => {
    const shown = picture.width > 375 ? scaled(picture, 375) : picture
    const width = Math.max(shown.width + 16, name.length * 5.4 + 8, 64)
    const height = shown.height + 16
    if (x + width + GAP > WIDTH) {
      x = GAP
      y += rowHeight + GAP
      rowHeight = 0
    }
    const dark = !/#(?!fff\b|ffffff)[0-9a-f]{3,8}/i.test(picture.body)
    const cell = `<g transform="translate(${x} ${y})"><rect width="${width}" height="${height}" rx="4" fill="${dark ? '#5b6b82' : '#fff'}"/><svg x="${(width - shown.width) / 2}" y="8" width="${shown.width}" height="${shown.height}">${renamed(shown.body, name)}</svg><text x="${width / 2}" y="${height + 14}" text-anchor="middle" font-size="11" fill="#333" font-family="Barlow Semi Condensed SemiBold, Barlow Semi Condensed">${name}</text></g>`
    x += width + GAP
    rowHeight = Math.max(rowHeight, height + LABEL)
    return cell
  })
  const height = y + rowHeight + GAP
  return { width: WIDTH, height, body: `<rect width="${WIDTH}" height="${height}" fill="#eef1f5"/>${cells.join('')}` }
}
