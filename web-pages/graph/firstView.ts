import type { Size } from './look'

export interface Box extends Size {
  x: number
  y: number
}

export interface View {
  zoom: number
  x: number
  y: number
}

const MARGIN = 16
/** Names can still be read. */
const SMALLEST = 0.65

/** The zoom at which the whole tree is seen; never larger than it is drawn. */
export const wholeZoom = (tree: Size, screen: Size) =>
  Math.min(1, (screen.width - 2 * MARGIN) / tree.width, (screen.height - 2 * MARGIN) / tree.height)

/** Shows the whole tree in the middle, or, where that would be too small to read, its uppermost node. */
export function firstView(tree: Box, top: Box, screen: Size): View {
  const whole = wholeZoom(tree, screen)
  const zoom = Math.max(whole, SMALLEST)
  const [shown, y] =
    whole < SMALLEST ? [top, MARGIN - tree.y * zoom] : [tree, (screen.height - tree.height * zoom) / 2 - tree.y * zoom]
  return { zoom, x: screen.width / 2 - (shown.x + shown.width / 2) * zoom, y }
}
