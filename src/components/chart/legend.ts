import { Colors } from '@/theme/colors'
import { widthRate } from '@/theme/scale'
import { lengendSelectedIcon } from './symbols'

interface Entry {
  name: string
  /** A line has a mark of its own. */
  type?: string
  icon?: string
}

const look = {
  bottom: 0,
  itemWidth: 10,
  itemHeight: 10,
  textStyle: { color: Colors.txtDesc, fontSize: 12 * widthRate },
}

const nameOf = ({ name, type, icon = type === 'line' ? lengendSelectedIcon : undefined }: Entry) =>
  icon ? { name, icon } : { name }

/** The names of up to three series in a row below a chart. */
export const legendOf = (series: readonly Entry[]) => ({ ...look, itemGap: 30, data: series.map(nameOf) })

/** The names of series in rows of two; four take 40 points. */
export const pairedLegend = (series: readonly Entry[]) =>
  [0, 1].map((column) => ({
    ...look,
    orient: 'vertical',
    itemGap: 8,
    left: column === 0 ? '10%' : '58%',
    data: series.filter((_, place) => place % 2 === column).map(nameOf),
  }))
