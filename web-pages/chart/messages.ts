export interface ChartSize {
  width: number
  height: number
}

/** What the app hands to the page when it has loaded. The options follow, each as the JSON text of a message. */
export interface ChartStart extends ChartSize {
  autoHideToolTip: boolean
  restoreDataZoom: boolean
  notMerge: boolean
  windowMountVar?: string
}

/** What the page tells the app. Values of clicks are JSON texts. */
export type ChartBridgeMessage =
  { type: 'ready' } | { type: 'chartClick' | 'lengendClick'; value: string } | { type: 'zrClick'; value: number }
