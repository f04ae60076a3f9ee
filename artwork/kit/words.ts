import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { ink } from './palette'

/** The faces that pictures may use, so that they come out alike on every machine. */
export const fontFiles = [join(__dirname, '../fonts/words.otf'), join(__dirname, '../../src/assets/fonts/figures.ttf')]

const known = readFileSync(join(__dirname, '../fonts/characters.txt'), 'utf8')

interface WordStyle {
  size: number
  color?: string
  align?: 'left' | 'middle'
  /** Space between the letters. */
  spacing?: number
}

const escaped = (text: string) => text.replace(/[&<]/g, (letter) => (letter === '&' ? '&amp;' : '&lt;'))

/** A line of bold Chinese that stands on y. */
export function words(x: number, y: number, text: string, style: WordStyle): string {
  const missing = [...text].find((letter) => !known.includes(letter))
  if (missing) throw new Error(`artwork/fonts/words.otf has no "${missing}"; the README tells how to add letters`)
  const { size, color = ink.text, align = 'left', spacing = 0 } = style
  const anchor = align === 'left' ? 'start' : 'middle'
  return `<text x="${x}" y="${y}" font-family="Noto Sans CJK SC" font-weight="700" font-size="${size}" fill="${color}" text-anchor="${anchor}" letter-spacing="${spacing}">${escaped(text)}</text>`
}
