let listeners: (() => boolean)[] = []
let unheard = false

/** Whether the page stands on the history entry that catches the browser's "back". */
const isGuarded = () => Boolean(history.state?.guard)

function guard() {
  if (!isGuarded()) history.pushState({ guard: true }, '')
}

/** Escape and the browser's "back" do what the key does on a phone. */
function start() {
  guard()
  window.addEventListener('keyup', (event) => {
    if (event.key === 'Escape') unheard = ![...listeners].reverse().some((listener) => listener())
  })
  window.addEventListener('popstate', () => {
    if (isGuarded()) return
    unheard = false
    // An open dialog hears the key first and keeps it from the window.
    document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }))
    if (unheard) history.back()
    else guard()
  })
}

let started = false

export function onBackKey(listener: () => boolean): () => void {
  if (!started) start()
  started = true
  listeners = [...listeners, listener]
  return () => {
    listeners = listeners.filter((other) => other !== listener)
  }
}
