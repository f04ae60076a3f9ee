import { readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { ink, type Ramp } from './palette'
import { type Picture, stack } from './picture'

const icons = join(dirname(require.resolve('lucide-static/package.json')), 'icons')

function lucide(name: string): string {
  const source = readFileSync(join(icons, `${name}.svg`), 'utf8')
  return source.slice(source.indexOf('>', source.indexOf('<svg')) + 1, source.lastIndexOf('</svg>'))
}

/** Drawn by ourselves in the manner of the set, where it has nothing that fits. */
const own: Record<string, string> = {
  panel:
    '<path d="M7 4h10a1.600 1.6 0 0 1 1.6 1.2l2.1 8.7a1.600 1.6 0 0 1-1.6 2.1H4.9a1.600 1.6 0 0 1-1.6-2.1l2.1-8.7A1.600 1.6 0 0 1 7 4z"/><path d="M4.5 10h15M12 4v12M12 16v4M8.5 20h7"/>',
  volts: '<circle cx="12" cy="12" r="9"/><path d="m8.2 8.5 3.8 7.5 3.8-7.5"/>',
  amperes: '<circle cx="12" cy="12" r="9"/><path d="m8.2 15.8 3.8-8.3 3.8 8.3M9.6 13h4.8"/>',
  hertz: '<circle cx="12" cy="12" r="9"/><path d="M7 12c1.1-4 3.6-4 5 0s3.9 4 5 0"/>',
}

/** The shapes of a glyph on a grid of 24. Only closed ones take the fill: an open line would fill to its chord. */
function shapes(name: string, color: string, fill: string): string {
  const body = own[name] ?? lucide(name)
  const filled = body.replace(/<(rect|circle|ellipse|path(?=[^>]*z"))(?![^>]* fill=)/g, `<$1 fill="${fill}"`)
  return filled.replaceAll('currentColor', color)
}

/** Fine enough to look drawn at any size: one stroke for small glyphs, growing slowly in large ones. */
const strokeFor = (size: number) => (size <= 28 ? Math.max(1.25, Math.min(1.6, size / 13)) : size / 17.5)

interface GlyphOptions {
  size?: number
  color?: string
  /** Colour of the closed shapes; none by default. */
  fill?: string
  /** Stroke width in design points. */
  stroke?: number
  /** Degrees clockwise. */
  turn?: number
}

/** A line icon without a background. */
export function glyph(name: string, options: GlyphOptions = {}): Picture {
  const { size = 24, color = ink.text, fill = 'none', stroke = strokeFor(size), turn = 0 } = options
  const scale = size / 24
  const body = `<g transform="scale(${scale}) rotate(${turn} 12 12)" fill="none" stroke="${color}" stroke-width="${stroke / scale}" stroke-linecap="round" stroke-linejoin="round">${shapes(name, color, fill)}</g>`
  return { width: size, height: size, body }
}

/** A line icon whose closed shapes carry a pale tint of its colour. */
export const tinted = (name: string, options: GlyphOptions = {}) =>
  glyph(name, { ...options, fill: `${options.color ?? ink.blue}2e`, color: options.color ?? ink.blue })

interface PlateOptions {
  size?: number
  colors: Ramp
  /** Share of the plate that the glyph takes. */
  share?: number
}

function plate(name: string, { size = 48, colors, share = 0.54 }: PlateOptions, radius: number): Picture {
  const [from, to] = colors
  const base = {
    width: size,
    height: size,
    body: `<defs><linearGradient id="plate" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="${size}" height="${size}" rx="${radius}" fill="url(#plate)"/>`,
  }
  return stack(base, { picture: glyph(name, { size: size * share, color: ink.white, fill: '#ffffff38' }) })
}

/** A white glyph on a rounded square with a gradient. */
export const tile = (name: string, options: PlateOptions) => plate(name, options, (options.size ?? 48) * 0.28)

/** A white glyph on a round plate with a gradient. */
export const disc = (name: string, options: PlateOptions) => plate(name, options, (options.size ?? 48) / 2)
