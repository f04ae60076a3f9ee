type ScrollingView = { getScrollableNode?(): HTMLElement } | null

/**
 * A browser takes every drag on a scrolling element for itself, even one that cannot scroll it any further.
 * Leaves the pull beyond the top to the app; returns the function that ends this.
 */
export function keepPull(view: ScrollingView): () => void {
  const element = view?.getScrollableNode?.()
  if (!element) return () => {}
  let startY = 0
  const remember = ({ touches }: TouchEvent) => {
    startY = touches[0]?.clientY ?? 0
  }
  const keep = (event: TouchEvent) => {
    const y = event.touches[0]?.clientY ?? 0
    if (event.cancelable && element.scrollTop <= 0 && y > startY) event.preventDefault()
  }
  element.addEventListener('touchstart', remember, { passive: true })
  element.addEventListener('touchmove', keep, { passive: false })
  return () => {
    element.removeEventListener('touchstart', remember)
    element.removeEventListener('touchmove', keep)
  }
}
