import { html } from './html'
import { tapVariable } from './variables'

/** A point under the finger, as ECharts tells it to the tooltip of an axis. */
export interface AxisPoint {
  axisValue?: string
  seriesName?: string
  data?: { value?: number; unit?: string; maxConvertedUnit?: string }
}

/**
 * The functions that a chart option can name. The app sends a name and plain arguments; what is called here
 * with them answers the function that ECharts calls. Text from outside goes into markup only through `html`.
 */
export const functions = {
  /** Colours the category that was tapped last. */
  tappedLabelColor: (tapped: string, others: string) => (_label: string, index: number) =>
    tapVariable().index === index ? tapped : others,

  withoutYear: () => (moment: string) => moment.slice(moment.indexOf('-') + 1),

  /** The first of the figures at a moment written "YYYY-MM-DD HH:mm", with its unit. */
  momentTooltip:
    () =>
    ([point]: AxisPoint[]) => {
      if (!point) return 'Loading'
      if (!point.axisValue) return ''
      const [, month, day, time] = point.axisValue.split(/[- ]/)
      const { value = 0, unit } = point.data ?? {}
      return html`<div style="font-weight:500">${month}月${day}日 ${time}</div>
        <span style="color:#666666">${point.seriesName}:</span>
        <b>${value.toFixed(2)}</b>
        <span style="color:#646566;font-size:10px">${unit}</span>`
    },

  /** The figures of a column, one below the other, each with the unit in which its series is counted. */
  columnTooltip: () => (points: AxisPoint[]) =>
    html`<div style="font-size:12px">
      <div style="color:#666666">${points[0]?.axisValue}:</div>
      ${points.map(
        ({ seriesName, data }) => html`<div>
          <span style="color:#666666">${seriesName || '--'}:</span>
          <b style="color:#212121">${data?.value || '--'}</b>
          <span style="font-size:10px">${data?.maxConvertedUnit || '--'}</span>
        </div>`,
      )}
    </div>`,
}

export type PageFunctions = typeof functions
