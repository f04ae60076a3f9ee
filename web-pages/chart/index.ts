import { BarChart, GaugeChart, LineChart, PieChart, RadarChart } from 'echarts/charts'
import {
  DataZoomComponent,
  GraphicComponent,
  GridComponent,
  LegendComponent,
  MarkAreaComponent,
  MarkLineComponent,
  MarkPointComponent,
  TitleComponent,
  TooltipComponent,
} from 'echarts/components'
import { type EChartsCoreOption, init, use } from 'echarts/core'
import { CanvasRenderer } from 'echarts/renderers'
import { hearApp, tellApp } from '../bridge'
import type { ChartBridgeMessage, ChartSize, ChartStart } from './messages'
import { revive } from './revive'
import { theme } from './theme'
import { rememberTap } from './variables'

use([BarChart, GaugeChart, LineChart, PieChart, RadarChart, CanvasRenderer])
use([GridComponent, TooltipComponent, LegendComponent, TitleComponent, GraphicComponent])
use([DataZoomComponent, MarkAreaComponent, MarkLineComponent, MarkPointComponent])

declare global {
  interface Window {
    startChart(start: ChartStart): void
    resizeChart(size: ChartSize): void
  }
}

const post = (message: ChartBridgeMessage) => tellApp(message)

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

const toOption = (option: object) => revive(option) as EChartsCoreOption

window.startChart = ({ width, height, autoHideToolTip, restoreDataZoom, notMerge, windowMountVar }) => {
  const main = document.getElementById('main')
  if (!main) throw new Error('The page has no place for a chart.')
  const measure = (size: ChartSize) => {
    main.style.width = `${size.width}px`
    main.style.height = `${size.height}px`
  }
  measure({ width, height })
  const chart = init(main, theme)
  window.resizeChart = (size) => {
    measure(size)
    chart.resize()
  }

  hearApp((option) => {
    const next = toOption(option)
    if (autoHideToolTip) chart.dispatchAction({ type: 'hideTip' })
    const { dataZoom } = (chart.getOption() ?? {}) as { dataZoom?: object[] }
    if (!restoreDataZoom && dataZoom?.length) next.dataZoom = dataZoom
    // A drag to the side moves the plot: a browser would take it for the way back.
    main.style.touchAction = next.dataZoom ? 'pan-y' : ''
    chart.setOption(next, notMerge ? { notMerge, replaceMerge: ['series', 'xAxis', 'yAxis'] } : undefined)
  })

  chart.on('click', (event) => {
    const value = toText(event)
    rememberTap(windowMountVar, { data: value })
    post({ type: 'chartClick', value })
  })
  chart.on('legendselectchanged', (event) => {
    const value = toText(event)
    rememberTap(windowMountVar, { data: value })
    post({ type: 'lengendClick', value })
  })
  chart.getZr().on('click', ({ offsetX, offsetY }) => {
    const point = [offsetX, offsetY]
    if (!chart.containPixel('grid', point)) return
    const index = chart.convertFromPixel({ seriesIndex: 0 }, point)?.[0]
    if (typeof index !== 'number' || Number.isNaN(index)) return
    rememberTap(windowMountVar, { index })
    // Colours the labels anew.
    chart.setOption({})
    post({ type: 'zrClick', value: index })
  })
  post({ type: 'ready' })
}
