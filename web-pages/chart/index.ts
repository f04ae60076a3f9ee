import { BarChart, LineChart, PieChart, RadarChart } from 'echarts/charts'
import {
  DataZoomComponent,
  GridComponent,
  LegendComponent,
  MarkPointComponent,
  TooltipComponent,
} from 'echarts/components'
import { type EChartsCoreOption, init, use } from 'echarts/core'
import { CanvasRenderer } from 'echarts/renderers'
import { hearApp, tellApp } from '../bridge'
import type { Tap } from './functions'
import type { ChartBridgeMessage, ChartSize, ChartStart } from './messages'
import { revive } from './revive'
import { theme } from './theme'

// What options ask for, and no more: phones run all of it for each chart.
use([BarChart, LineChart, PieChart, RadarChart, CanvasRenderer])
use([GridComponent, TooltipComponent, LegendComponent, DataZoomComponent, MarkPointComponent])

export interface DrawnChart {
  /** Takes a new option. */
  draw(option: object): void
  resize(size: ChartSize): void
  dispose(): void
}

declare global {
  interface Window {
    /** For a page with nothing but the chart, which speaks with the app over its web view's bridge. */
    startChart(start: ChartStart): void
    resizeChart(size: ChartSize): void
    drawChart(main: HTMLElement, start: ChartStart, post: (message: ChartBridgeMessage) => void): DrawnChart
  }
}

/** JSON text in which an object that was already written is left out. */
function toText(value: unknown): string {
  const written = new WeakSet<object>()
  return JSON.stringify(value, (_key, part) => {
    if (part === null || typeof part !== 'object') return part
    if (written.has(part)) return undefined
    written.add(part)
    return part
  })
}

window.startChart = (start) => {
  const main = document.getElementById('main')
  if (!main) throw new Error('The page has no place for a chart.')
  const { draw, resize } = window.drawChart(main, start, tellApp)
  window.resizeChart = resize
  hearApp(draw)
  tellApp({ type: 'ready' })
}

window.drawChart = (main, { width, height, autoHideToolTip, restoreDataZoom, notMerge, windowMountVar }, post) => {
  const measure = (size: ChartSize) => {
    main.style.width = `${size.width}px`
    main.style.height = `${size.height}px`
  }
  measure({ width, height })
  const chart = init(main, theme)
  const tap: Tap = {}

  chart.on('click', (event) => post({ type: 'chartClick', value: toText(event) }))
  chart.on('legendselectchanged', (event) => post({ type: 'lengendClick', value: toText(event) }))
  chart.getZr().on('click', ({ offsetX, offsetY }) => {
    const point = [offsetX, offsetY]
    if (!chart.containPixel('grid', point)) return
    const index = chart.convertFromPixel({ seriesIndex: 0 }, point)?.[0]
    if (typeof index !== 'number' || Number.isNaN(index)) return
    if (windowMountVar) tap.index = index
    // Colours the labels anew.
    chart.setOption({})
    post({ type: 'zrClick', value: index })
  })

  return {
    draw(option) {
      const next = revive(option, tap) as EChartsCoreOption
      if (autoHideToolTip) chart.dispatchAction({ type: 'hideTip' })
      const { dataZoom } = (chart.getOption() ?? {}) as { dataZoom?: object[] }
      if (!restoreDataZoom && dataZoom?.length) next.dataZoom = dataZoom
      // A drag to the side moves the plot: a browser would take it for the way back.
      main.style.touchAction = next.dataZoom ? 'pan-y' : ''
      chart.setOption(next, notMerge ? { notMerge, replaceMerge: ['series', 'xAxis', 'yAxis'] } : undefined)
    },
    resize(size) {
      measure(size)
      chart.resize()
    },
    dispose: () => chart.dispose(),
  }
}
