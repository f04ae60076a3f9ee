import { type PeriodShare, periodColors } from '@/pages/analysis/RevenueAnalysis/shares'
import type { TouPeriod } from '@/utils/codes/touPeriod'
import { entriesOf } from '@/utils/entriesOf'
import { keyBy } from '@/utils/keyBy'
import { MISSING, s2n } from '@/utils/number'
import type { Month, Subject } from './subjects'

const initPieData: readonly (Pick<PeriodShare, 'label' | 'colors'> & { period: TouPeriod })[] = [
  { period: 'critical', label: '尖自用', colors: periodColors.red },
  { period: 'peak', label: '峰自用', colors: periodColors.teal },
  { period: 'flat', label: '平自用', colors: periodColors.blue },
  { period: 'valley', label: '谷自用', colors: periodColors.yellow },
  { period: 'deep', label: '深谷自用', colors: periodColors.violet },
]

const words = {
  元: { before: '收益：¥', unit: '', largeUnit: '万' },
  kWh: { before: '发电：', unit: 'kWh', largeUnit: '万kWh' },
}

/** Above this, all five are counted in 万. */
const LARGE = 1e5

export function sharesOf({ periods }: Month, subjectUnit: Subject['unit']): PeriodShare[] {
  const { before, unit, largeUnit } = words[subjectUnit]
  const values = keyBy(entriesOf(periods), 'period', ({ value }) => s2n(value))
  const isLarge = Math.max(0, ...Object.values(values).map((value = 0) => value)) > LARGE
  return initPieData.map(({ period, label, colors }) => {
    const value = values[period]
    return {
      label: `${label}${before}`,
      colors,
      value,
      text: value ? (isLarge ? value / 1e4 : value).toFixed(2) : MISSING,
      unit: isLarge ? largeUnit : unit,
    }
  })
}
