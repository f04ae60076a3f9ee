import critical from '@/assets/img/bill/price-critical.png'
import deep from '@/assets/img/bill/price-deep.png'
import flat from '@/assets/img/bill/price-flat.png'
import peak from '@/assets/img/bill/price-peak.png'
import valley from '@/assets/img/bill/price-valley.png'
import { Colors } from '@/theme/colors'

const { timeBlock } = Colors

/**
 * The periods of a day by the price of energy, in the order in which all lists show them. `level` is the height of a
 * period's bars on a day's strip, `color` theirs and `block` that of its hours on a calendar.
 */
export const touPeriods = {
  critical: { name: '尖', shortName: '尖', icon: critical, level: 72, color: '#FF2A2A66', block: timeBlock.critical },
  peak: { name: '峰', shortName: '峰', icon: peak, level: 58, color: '#FF9B2A66', block: timeBlock.peak },
  flat: { name: '平', shortName: '平', icon: flat, level: 58, color: '#3B65EE66', block: timeBlock.flat },
  valley: { name: '谷', shortName: '谷', icon: valley, level: 29, color: '#24B35166', block: timeBlock.valley },
  deep: { name: '深谷', shortName: '深', icon: deep, level: 29, color: '#81E1E566', block: timeBlock.deep },
}

export type TouPeriod = keyof typeof touPeriods

/** The platform also sends rows of other kinds, such as "total". */
export const isTouPeriod = (type: string): type is TouPeriod => Object.hasOwn(touPeriods, type)
