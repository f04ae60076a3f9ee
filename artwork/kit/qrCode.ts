import { toQR } from 'toqr'
import type { Picture } from './picture'

/** A code that phones read, such as the address of a page; one point for each of its squares. */
export function qrCode(content: string): Picture {
  const cells = toQR(content)
  const side = Math.sqrt(cells.length)
  const squares = Array.from(cells, (dark, index) =>
    dark ? `M${2 + (index % side)} ${2 + Math.floor(index / side)}h1v1h-1z` : '',
  )
  const size = side + 4
  return {
    width: size,
    height: size,
    body: `<rect width="${size}" height="${size}" fill="#fff"/><path d="${squares.join('')}"/>`,
  }
}
