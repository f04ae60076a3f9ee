/** Further than a mouse slips while it clicks, in pixels. */
const SLIP = 10

/** A browser clicks when a mouse that has dragged is let go on the same element; a finger would not have tapped it. */
export function tapOnlyInPlace() {
  let start = { x: 0, y: 0 }
  window.addEventListener('pointerdown', ({ clientX: x, clientY: y }) => (start = { x, y }), true)
  window.addEventListener(
    'click',
    (click) => {
      const moved = Math.hypot(click.clientX - start.x, click.clientY - start.y) > SLIP
      // A key or a script clicks without a place, and with a detail of 0.
      if (moved && click.detail > 0) click.stopPropagation()
    },
    true,
  )
}
