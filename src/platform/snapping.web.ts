/** The snapping is a matter of style; a mouse, which has no swipe, drags the rows. */
export const snapping = (_rowHeight: number) => ({
  view: { style: { scrollSnapType: 'y mandatory' }, onMouseDown: drag },
  row: { scrollSnapAlign: 'center' },
})

function drag({ currentTarget: view, clientY }: { currentTarget: HTMLElement; clientY: number }) {
  const start = view.scrollTop + clientY
  const { scrollSnapType } = view.style
  const move = (event: MouseEvent) => {
    view.scrollTop = start - event.clientY
  }
  const end = () => {
    view.style.scrollSnapType = scrollSnapType
    window.removeEventListener('mousemove', move)
  }
  view.style.scrollSnapType = 'none'
  window.addEventListener('mousemove', move)
  window.addEventListener('mouseup', end, { once: true })
}
