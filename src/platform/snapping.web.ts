/** The snapping is a matter of style; a mouse, which has no swipe, drags the rows. */
export const snapping = (_rowHeight: number) => ({
  view: { style: { scrollSnapType: 'y mandatory' }, onMouseDown: drag },
  row: { scrollSnapAlign: 'center' },
})

function drag({ currentTarget: view, clientY }: { currentTarget: HTMLElement; clientY: number }) {
  const start = view.scrollTop + clientY
  const { scrollSnapType } = view.style
  let moved = false

  function move(event: MouseEvent) {
    moved ||= Math.abs(start - event.clientY - view.scrollTop) > 3
    if (!moved) return
    view.style.scrollSnapType = 'none'
    view.scrollTop = start - event.clientY
  }
  function end() {
    window.removeEventListener('mousemove', move)
    view.style.scrollSnapType = scrollSnapType
    if (!moved) return
    // The end of a drag is not a tap on the row under the mouse.
    const swallow = (event: MouseEvent) => event.stopPropagation()
    window.addEventListener('click', swallow, true)
    setTimeout(() => window.removeEventListener('click', swallow, true))
  }
  window.addEventListener('mousemove', move)
  window.addEventListener('mouseup', end, { once: true })
}
