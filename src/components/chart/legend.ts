import { widthRate } from '@/theme/scale'
import { lengendSelectedIcon } from './symbols'

/** The look of names below a chart. */
export const legendLook = {
  bottom: 0,
  itemWidth: 10,
  itemHeight: 10,
  itemGap: 30,
  textStyle: { color: '#969799', fontSize: 12 * widthRate },
}

/** Names of series; a line has a mark of its own. */
export const legendOf = (series: readonly { name: string; type?: string }[]) => ({
  ...legendLook,
  data: series.map(({ name, type }) => (type === 'line' ? { name, icon: lengendSelectedIcon } : { name })),
})
