import { html } from './html'
import { writeTime } from './time'

type Figure = number | string | null

/** One line of a tooltip. */
export interface TooltipRow {
  name?: string
  value?: Figure
  unit?: string
  /** How the line of the row is drawn, where no legend tells. */
  sample?: { color: string; dashed?: boolean }
}

/** A point under the finger, as ECharts tells it to the tooltip of an axis. */
export interface AxisPoint {
  axisValue?: string | number
  seriesName?: string
  data?: {
    value?: Figure | Figure[]
    unit?: string
    /** What the point tells in place of its own value; without a row it says nothing. */
    rows?: TooltipRow[]
    /** Stands at the right end of the heading. */
    aside?: string
  }
}

export interface TooltipSettings {
  /** "{label}" stands for the column's label as it is sent; without it this is the pattern of a time. */
  heading?: string
  headingWeight?: 'bold'
  /** Says above the rows that figures are still being checked, when one of them is missing. */
  notice?: boolean
  /** Of figures that come as numbers. */
  decimals?: number
  /** Between name and figure. */
  colon?: ':' | '：'
  /** Only the figures: the card already says what they are. */
  nameless?: boolean
  /** A figure of 0 reads as a missing one. */
  hidesZero?: boolean
  padding?: number
  /** Begins with the last series. */
  upwards?: boolean
}

const MISSING = '--'
const GREY = '#646566'

const band = html`<div style="display:flex;align-items:center;padding:5px 10px;background:rgba(216,216,216,.24);border-radius:4px 4px 0 0;font-size:10px;line-height:14px;color:${GREY}">
  <svg width="11" height="11" viewBox="0 0 11 11" style="margin-right:4px" fill="none" stroke="#FF9B2A" stroke-linecap="round"><circle cx="5.5" cy="5.5" r="4.9"/><path d="M5.5 3v3M5.5 7.9v.1" stroke-width="1.2"/></svg>
  数据核验中，完成后数据将自动更新
</div>`

const drawSample = ({ color, dashed }: NonNullable<TooltipRow['sample']>) =>
  html`<svg width="14" height="6" style="margin-right:4px;vertical-align:middle" fill="none" stroke="${color}" stroke-width="1.5" stroke-dasharray="${dashed ? '5 3' : 'none'}"><path d="M0 3h14"/></svg>`

function rowsOf({ seriesName, data = {} }: AxisPoint): TooltipRow[] {
  const { value, unit, rows } = data
  const own = { value: Array.isArray(value) ? value[value.length - 1] : value, unit }
  return (rows ?? [own]).map((row) => ({ name: seriesName, ...row }))
}

/** The figures of a column, one below the other. */
export function rowsTooltip(settings: TooltipSettings = {}) {
  const { heading, notice, decimals, colon = ':', nameless, hidesZero, padding = 10, upwards } = settings

  const write = (value?: Figure) => {
    if (value === undefined || value === null || value === '' || (hidesZero && value === 0)) return MISSING
    return typeof value === 'number' && decimals !== undefined ? value.toFixed(decimals) : String(value)
  }
  const title = (label: string | number) =>
    heading?.includes('{label}') ? heading.replace('{label}', () => String(label)) : writeTime(label, heading ?? '')

  return (points: AxisPoint[]) => {
    const [first] = Array.isArray(points) ? points : []
    if (!first) return 'Loading'
    const told = upwards ? [...points].reverse() : points
    const rows = ([] as TooltipRow[]).concat(...told.map(rowsOf)).map((row) => ({ ...row, text: write(row.value) }))
    if (!rows.length) return ''
    return html`${notice && rows.some(({ text }) => text === MISSING) ? band : ''}
      <div style="padding:${padding}px;font-size:12px;line-height:18px;color:#666666">
        ${
          heading &&
          html`<div style="display:flex;justify-content:space-between">
            <span style="font-weight:${settings.headingWeight ?? 500}">${title(first.axisValue ?? MISSING)}</span>
            ${first.data?.aside && html`<span style="margin-left:16px">${first.data.aside}</span>`}
          </div>`
        }
        ${rows.map(
          ({ name, text, unit, sample }) => html`<div>
            ${sample && drawSample(sample)}
            ${nameless ? '' : html`<span>${name || MISSING}${colon}</span>`}
            <b style="color:#212121">${text}</b>
            <span style="font-size:10px;color:${GREY}">${unit}</span>
          </div>`,
        )}
      </div>`
  }
}
