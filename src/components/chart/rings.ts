import { FIGURE_FONT } from '@/theme/index'
import { shareOf } from '@/utils/number'
import { verticalColor } from './colors'

interface Ring {
  /** 0 to 1. */
  share: number
  color: object
  /** Inner and outer, in percent of the room. */
  radius: [inner: string, outer: string]
  corner: number
  /** In the middle of the ring. */
  label?: object
}

/** An arc that begins at the top of a pale ring. */
function ring({ share, color, radius, corner, label = { show: false } }: Ring) {
  const look = { type: 'pie', silent: true, radius, labelLine: { show: false } }
  const rounded = { borderRadius: corner, borderWidth: 0 }
  return {
    series: [
      { ...look, label, data: [{ value: 1, itemStyle: { color: '#EEF2FB' } }] },
      {
        ...look,
        label: { show: false },
        data: [
          { value: share, itemStyle: { ...rounded, color } },
          { value: 1 - share, itemStyle: { color: 'transparent' } },
        ],
      },
    ],
  }
}

/** How much of a whole is reached. */
export const normalOption = (value?: number | null, total?: number | null) =>
  ring({
    share: shareOf(value, total),
    color: verticalColor(['#4DE2DB', '#02B3A3']),
    radius: ['75%', '98%'],
    corner: 60,
  })

/** How many of all are overdue. */
export const abnormalOption = (overdue: number, total: number) =>
  ring({
    share: shareOf(overdue, total),
    color: verticalColor(['#FFDE83', '#F8AD16']),
    radius: ['82%', '100%'],
    corner: 4,
    label: {
      position: 'center',
      formatter: `{count|${overdue}}\n逾期`,
      color: '#F8AD16',
      fontSize: 8,
      lineHeight: 10,
      rich: { count: { color: '#F8AD16', fontSize: 14, lineHeight: 15, fontFamily: FIGURE_FONT } },
    },
  })
