declare global {
  interface Window {
    ReactNativeWebView: { postMessage(text: string): void }
  }
}

export const tellApp = (message: object) => window.ReactNativeWebView.postMessage(JSON.stringify(message))

/** Hands over what the app posts, read from its JSON text. */
export function hearApp(hear: (message: object) => void) {
  const read = ({ data }: MessageEvent) => {
    if (typeof data === 'string') hear(JSON.parse(data))
  }
  // Android's web view speaks to the document, all others to the window.
  window.addEventListener('message', read)
  document.addEventListener('message', read as EventListener)
}
