import { useImperativeHandle, useRef } from 'react'
import { WebView, type WebViewHandle } from '@/platform/WebView'
import type { ChartPageHandle, ChartPageProps } from './ChartPage.types'
import { chartPage } from './page'
import { buildChartScript, resizeScript } from './script'

export type { ChartPageHandle }

/** The place where a chart is drawn: the app's chart page, in a web view of its own. */
export function ChartPage({ ref, settings, size, backgroundColor, onMessage }: ChartPageProps) {
  const view = useRef<WebViewHandle>(null)
  useImperativeHandle(ref, () => ({
    draw: (option) => view.current?.postMessage(JSON.stringify(option)),
    resize: (next) => view.current?.run(resizeScript(next)),
    reload: () => view.current?.reload(),
  }))
  return (
    <WebView
      ref={view}
      source={chartPage}
      injectedScript={buildChartScript(settings, size)}
      onMessage={(text) => onMessage(JSON.parse(text))}
      scrollEnabled={false}
      style={{ height: size.height, backgroundColor }}
    />
  )
}
