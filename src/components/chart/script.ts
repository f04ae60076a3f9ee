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
export function buildChartScript(settings: ChartSettings, size: ChartSize): string {
  const { autoHideToolTip = false, restoreDataZoom = true, notMerge = false, windowMountVar } = settings
  const start: ChartStart = { ...size, autoHideToolTip, restoreDataZoom, notMerge, windowMountVar }
  return `startChart(${JSON.stringify(start)});true;`
}

/** A page that begins anew has no chart yet. */
export const resizeScript = (size: ChartSize) => `window.resizeChart && resizeChart(${JSON.stringify(size)});true;`
