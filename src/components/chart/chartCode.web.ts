let loaded: Promise<void> | undefined

/** Loads the code of the chart page into the app's own, once for all charts. */
export function loadChartCode() {
  loaded ??= new Promise((resolve, reject) => {
    const script = document.createElement('script')
    script.src = '/pages/chart.js'
    script.onload = () => resolve()
    script.onerror = () => {
      // The next chart tries again.
      loaded = undefined
      script.remove()
      reject(new Error('The code of the charts is not there.'))
    }
    document.head.append(script)
  })
  return loaded
}
