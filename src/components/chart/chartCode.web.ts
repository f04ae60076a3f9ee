const PAUSE_MS = 3000

let loaded: Promise<void> | undefined

/** Loads the code of the chart page into the app's own, once for all charts. After an outage they still come. */
export function loadChartCode() {
  loaded ??= new Promise((resolve) => {
    const load = () => {
      const script = document.createElement('script')
      script.src = '/pages/chart.js'
      script.onload = () => resolve()
      script.onerror = () => {
        script.remove()
        setTimeout(load, PAUSE_MS)
      }
      document.head.append(script)
    }
    load()
  })
  return loaded
}
