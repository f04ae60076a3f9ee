export type Side = 'top' | 'bottom'

interface Size {
  width: number
  height: number
}

export interface Box extends Size {
  x: number
  y: number
}

/** Between bubble and anchor, for the pointer. */
const GAP = 1
/** Kept free at the edges of the screen. */
const MARGIN = 8
/** An anchor this near to the lower edge has its bubble above it. */
const LOW = 200

export function sideOf(anchor: Box, screenHeight: number): Side {
  return screenHeight - anchor.y < LOW ? 'top' : 'bottom'
}

/** Where a bubble stands: centred on its anchor as far as the screen allows. The pointer stays with the anchor. */
export function place(side: Side, anchor: Box, bubble: Size, screenWidth: number) {
  const middle = anchor.x + anchor.width / 2
  const rightmost = Math.max(MARGIN, screenWidth - MARGIN - bubble.width)
  const left = Math.min(Math.max(MARGIN, middle - bubble.width / 2), rightmost)
  const top = side === 'top' ? anchor.y - GAP - bubble.height : anchor.y + anchor.height + GAP
  return { left, top, pointer: middle - left }
}
