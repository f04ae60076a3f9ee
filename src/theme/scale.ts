import { screen } from '@/platform/screen'

/** Everything is drawn for a screen 375 wide. */
export const widthRate = screen.width / 375

export function toPixel(size: number): number {
  return Math.round(size * screen.pixelRatio) / screen.pixelRatio
}

export function scaleFont(size: number): number {
  return toPixel(size * widthRate)
}
