/** A browser that fills the whole screen of a phone tells it by its styles alone. */
function measure() {
  const probe = document.createElement('div')
  probe.style.height = 'env(safe-area-inset-top)'
  document.body.append(probe)
  const { height } = probe.getBoundingClientRect()
  probe.remove()
  return height
}

export const statusBarHeight = measure()
