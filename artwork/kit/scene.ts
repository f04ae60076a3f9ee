import type { Picture } from './picture'

/** Colours of a ground: its upper and lower edge, the light of its sun, and what stands in it. */
export interface Tone {
  top: string
  bottom: string
  light: string
  things: string
}

export const tone = {
  blue: { top: '#0860D6', bottom: '#3F9BFA', light: '#BFE3FF', things: '#fff' },
  azure: { top: '#0A56C4', bottom: '#2FA3EC', light: '#C9F3FF', things: '#fff' },
  ocean: { top: '#0769B8', bottom: '#27A9C4', light: '#CFFFF6', things: '#fff' },
  teal: { top: '#0B7F86', bottom: '#2FB5A2', light: '#D6FFF0', things: '#fff' },
  violet: { top: '#3B47CB', bottom: '#5E8BF2', light: '#FFD3E6', things: '#fff' },
  paleBlue: { top: '#C9E1FF', bottom: '#F1F7FF', light: '#fff', things: '#4A97F2' },
  paleTeal: { top: '#C4EEE6', bottom: '#F0FBF8', light: '#fff', things: '#2FAE9C' },
} as const satisfies Record<string, Tone>

/** A wind wheel that stands on x, y. */
function windWheel(x: number, y: number, height: number, turn: number): string {
  const arm = height * 0.5
  const blade = `M0 0C${arm * 0.1} ${-arm * 0.2} ${arm * 0.07} ${-arm * 0.8} 0 ${-arm}C${-arm * 0.07} ${-arm * 0.75} ${-arm * 0.07} ${-arm * 0.2} 0 0z`
  const blades = [0, 120, 240].map((angle) => `<path d="${blade}" transform="rotate(${turn + angle})"/>`)
  return `<g transform="translate(${x} ${y - height})">${blades.join('')}<circle r="${height * 0.028}"/><path d="M-.9 4h1.8L1.7 ${height}h-3.4z"/></g>`
}

/** A solar panel that leans back; its lower left corner stands at x, y. */
function panel(x: number, y: number, width: number, color: string): string {
  const height = width * 0.46
  const lean = width * 0.16
  const outline = `M${x} ${y}l${lean} ${-height}h${width - lean}l${lean * 0.4} ${height}z`
  const across = `M${x + lean / 2} ${y - height / 2}h${width - lean * 0.3}`
  const upright = [1, 2, 3].map((index) => {
    const foot = x + (index * (width + lean * 0.4)) / 4
    return `M${foot} ${y}L${x + lean + (index * (width - lean)) / 4} ${y - height}`
  })
  return `<path d="${outline}" fill-opacity=".34"/><path d="${outline}${across}${upright.join('')}" fill="none" stroke="${color}" stroke-opacity=".55" stroke-width=".7" stroke-linejoin="round"/>`
}

/** A works hall, an office tower and a hall with a saw-tooth roof, standing on y; 130 wide. */
function park(x: number, y: number): string {
  const windows = (left: number, top: number, columns: number, rows: number) =>
    Array.from({ length: columns * rows }, (_, index) => {
      const column = index % columns
      const row = (index - column) / columns
      return `<rect x="${left + column * 8}" y="${top + row * 9}" width="4.5" height="5" rx="1"/>`
    }).join('')
  return `<g transform="translate(${x} ${y})">
    <path fill-opacity=".5" d="M0 0V-26l14-9v9l14-9v9l14-9V0z"/>
    <path fill-opacity=".75" d="M47 0V-76a4 4 0 0 1 2.8-3.8l22-7A4 4 0 0 1 77-83V0z"/>
    <path fill-opacity=".5" d="M82 0V-44a3 3 0 0 1 3-3h40a3 3 0 0 1 3 3V0z"/>
    <path fill-opacity=".9" d="M84-50l5-9h12l-2 9zM103-50l3-9h12l-1 9z"/>
    <g fill-opacity=".5">${windows(53, -70, 3, 7)}${windows(88, -38, 5, 3)}</g>
  </g>`
}

/** A power line that leaves to the right over two pylons; the nearer one stands on x, y. */
function powerLine(x: number, y: number, width: number, color: string): string {
  const pylon =
    'M-11 0L-2.5-92h5L11 0M-9 -20L7.4-38M9-20L-7.4-38M-7.4-38L5.6-58M7.4-38L-5.6-58M-9-20H9M-7.4-38H7.4M-5.6-58H5.6M-20-66H20L3.5-74h-7zM-15-82H15L2.5-89h-5z'
  const far = { x: x + 80, y: y - 8, scale: 0.66 }
  const wires = [
    [-20, -66],
    [20, -66],
    [-15, -82],
    [15, -82],
  ].map(([dx = 0, dy = 0]) => {
    const farX = far.x + dx * far.scale
    const farY = far.y + dy * far.scale
    return `M${x + dx} ${y + dy}Q${(x + farX) / 2} ${(y + dy + farY) / 2 + 13} ${farX} ${farY}L${width} ${farY - 4}`
  })
  return `<g fill="none" stroke="${color}" stroke-linejoin="round"><g stroke-width="1.4"><path transform="translate(${x} ${y})" d="${pylon}"/><path transform="translate(${far.x} ${far.y}) scale(${far.scale})" d="${pylon}"/></g><path stroke-width=".6" d="${wires.join('')}"/></g>`
}

interface LandscapeOptions {
  width?: number
  height: number
  tone: Tone
  /** Where the ground begins. */
  horizon: number
  /** Height over which the foot fades out, so that it ends softly on any page. */
  fade?: number
  /** What stands at the right. With 'none' the ground is bare, for heads with words all over. */
  sight?: 'wind' | 'park' | 'grid' | 'field' | 'none'
  /** Whether solar panels stand in the foreground, where a head may have its figures. */
  panels?: boolean
}

/** A calm landscape with hills and solar panels, and with room for text at the left. */
export function landscape(options: LandscapeOptions): Picture {
  const { width = 375, height, tone, horizon, fade = 0, sight = 'wind', panels = sight !== 'none' } = options
  const sights = {
    wind: () => windWheel(width * 0.79, horizon - 6, 92, 14) + windWheel(width * 0.915, horizon - 12, 64, 50),
    park: () => park(width - 145, horizon - 8),
    grid: () => powerLine(width * 0.74, horizon - 2, width, tone.things),
    field: () => windWheel(width * 0.9, horizon - 12, 70, 32),
    none: () => '',
  }
  const row = (count: number, x: number, y: number, size: number) =>
    Array.from({ length: count }, (_, index) =>
      panel(x + index * size * 1.12, y - index * size * 0.05, size, tone.things),
    ).join('')
  const rows =
    sight === 'field'
      ? row(3, width * 0.52, horizon - 4, 34) + row(4, width * 0.4, horizon + 24, 50)
      : row(3, width * 0.33, horizon + 17, 41)
  const hills = panels ? 0.08 : 0.05
  const scene = `
    <rect width="${width}" height="${height}" fill="url(#air)"/>
    <g fill="${tone.light}" transform="translate(${width * 0.88} ${horizon * 0.27}) scale(${horizon / 205})"><circle r="20" fill-opacity=".3"/><circle r="40" fill-opacity=".13"/><circle r="68" fill-opacity=".09"/><circle r="106" fill-opacity=".06"/></g>
    <g fill="${tone.things}">
      <g opacity=".26">${sights[sight]()}</g>
      <path fill-opacity="${hills}" d="M0 ${horizon + 8}C70 ${horizon - 26} 150 ${horizon - 18} 220 ${horizon}S320 ${horizon - 26} ${width} ${horizon - 16}V${height}H0z"/>
      ${panels ? `<g opacity=".5">${rows}</g>` : ''}
      <path fill-opacity="${hills}" d="M0 ${horizon + 26}C90 ${horizon + 10} 170 ${horizon + 32} 250 ${horizon + 22}S340 ${horizon + 8} ${width} ${horizon + 12}V${height}H0z"/>
    </g>`
  const mask = `<linearGradient id="fade" gradientUnits="userSpaceOnUse" x1="0" y1="${height - fade}" x2="0" y2="${height}"><stop stop-color="#fff"/><stop offset=".25" stop-color="#e4e4e4"/><stop offset=".5" stop-color="#909090"/><stop offset=".75" stop-color="#303030"/><stop offset="1" stop-color="#000"/></linearGradient><mask id="foot"><rect width="${width}" height="${height}" fill="url(#fade)"/></mask>`
  return {
    width,
    height,
    body: `<svg width="${width}" height="${height}"><defs>
      <linearGradient id="air" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${tone.top}"/><stop offset="1" stop-color="${tone.bottom}"/></linearGradient>
      ${fade > 0 ? mask : ''}
    </defs>${fade > 0 ? `<g mask="url(#foot)">${scene}</g>` : scene}</svg>`,
  }
}
