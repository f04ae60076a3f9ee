/** How far a finger may slip in a tap. */
const SLIP = 10

/**
 * Tells whether the touch that ends was a tap: the graph's own events end moves and pinches in the same way.
 */
export function watchTaps(area: HTMLElement): () => boolean {
  let start = { x: 0, y: 0 }
  let isTap = false
  area.addEventListener('pointerdown', ({ isPrimary, clientX, clientY }) => {
    isTap = isPrimary
    if (isPrimary) start = { x: clientX, y: clientY }
  })
  area.addEventListener('pointermove', ({ clientX, clientY }) => {
    if (Math.hypot(clientX - start.x, clientY - start.y) > SLIP) isTap = false
  })
  return () => isTap
}
