import type { Picture } from './picture'

const SIZE = 18

/** Tells how dear the power of a period is, from 5 to 1: a bar that sinks, on the colour of the period. */
export function priceLevel(level: 1 | 2 | 3 | 4 | 5, color: string, { width = SIZE, height = SIZE } = {}): Picture {
  const bars = [1, 2, 3, 4, 5].map((step) => {
    const size = 1.5 + step * 1.7
    return `<rect x="${2.6 + step * 2}" y="${13.6 - size}" width="1.3" height="${size}" rx=".65" fill-opacity="${step <= level ? 1 : 0.35}"/>`
  })
  const middle = `translate(${(width - SIZE) / 2} ${(height - SIZE) / 2})`
  return {
    width,
    height,
    body: `<rect width="${width}" height="${height}" rx="${height / 3.6}" fill="${color}"/><g fill="#fff" transform="${middle}">${bars.join('')}</g>`,
  }
}
