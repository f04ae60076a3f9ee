import { screen } from '@/platform/screen'

/** On a wider screen, an unfolded phone or a tablet, the letters would outgrow the boxes that keep their height. */
const GROWS_UNTIL = 440

/** Everything is drawn for a screen 375 wide. */
export const widthRate = Math.min(screen.width, GROWS_UNTIL) / 375

export function toPixel(size: number): number {
  return Math.round(size * screen.pixelRatio) / screen.pixelRatio
}

export function scaleFont(size: number): number {
  return toPixel(size * widthRate)
}

/** The width of one of so many columns, or of `span` of them. A phone may find shares of exactly 100 % too wide for a row. */
export const columnOf = (count: number, span = 1) => `${(99.9 * span) / count}%` as const
