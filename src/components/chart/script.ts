import type { ChartSize, ChartStart } from '../../../web-pages/chart/messages'

export interface ChartSettings {
  /** Hides the tooltip before each new option. */
  autoHideToolTip?: boolean
  /** Off: a new option keeps the part that the user has zoomed to. */
  restoreDataZoom?: boolean
  /** A new option replaces the old one in place of merging into it. */
  notMerge?: boolean
  /** The page's variable that remembers the last tap. */
  windowMountVar?: string
}

/** The script that the page runs once it has loaded. The chart's options follow as messages: they are data, never code. */
export const buildChartScript = (settings: ChartSettings, size: ChartSize) =>
  `startChart(${JSON.stringify(chartStart(settings, size))});true;`

export function chartStart(settings: ChartSettings, size: ChartSize): ChartStart {
  const { autoHideToolTip = false, restoreDataZoom = true, notMerge = false, windowMountVar } = settings
  return { ...size, autoHideToolTip, restoreDataZoom, notMerge, windowMountVar }
}

/** A page that begins anew has no chart yet. */
export const resizeScript = (size: ChartSize) => `window.resizeChart && resizeChart(${JSON.stringify(size)});true;`
