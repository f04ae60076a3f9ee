import type { Size } from './look'

export interface Box extends Size {
  x: number
  y: number
}

const MARGIN = 16
/** Names can still be read. */
const READABLE = 0.65

/** Where a stretch begins on a screen: in the middle if it fits, else so that `focus` is as near to it as can be without a gap. */
function place(from: number, to: number, focus: number, room: number): number {
  if (to - from <= room - 2 * MARGIN) return (room - from - to) / 2
  return Math.min(MARGIN - from, Math.max(room - MARGIN - to, room / 2 - focus))
}

/**
 * The whole tree, never larger than it is drawn, or as much around its uppermost node as can be read. `whole` is the
 * zoom at which all of it is seen.
 */
export function firstView(top: Box, others: Box[], screen: Size) {
  const all = [top, ...others]
  const left = Math.min(...all.map(({ x }) => x))
  const right = Math.max(...all.map(({ x, width }) => x + width))
  const upper = Math.min(...all.map(({ y }) => y))
  const lower = Math.max(...all.map(({ y, height }) => y + height))
  const whole = Math.min(
    1,
    (screen.width - 2 * MARGIN) / (right - left),
    (screen.height - 2 * MARGIN) / (lower - upper),
  )
  const zoom = Math.max(whole, READABLE)
  return {
    whole,
    zoom,
    x: place(left * zoom, right * zoom, (top.x + top.width / 2) * zoom, screen.width),
    y: place(upper * zoom, lower * zoom, upper * zoom, screen.height),
  }
}
