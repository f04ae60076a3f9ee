import type { PerWorkspace } from '@/workspace/types'
import type { WeekLook } from './dayEnergy'
import type { MonthLook } from './monthEnergy'

interface EnergyLooks {
  /** A tap marks a column. */
  marksTap: boolean
  /** `daysAgo`: the last of the seven days. */
  days: WeekLook & { daysAgo: number }
  months: MonthLook
}

const wideMarks = { icon: 'roundRect', itemWidth: 17, itemGap: 10 }

/** What the charts of energy show otherwise in each workspace. */
export const energyLooks: PerWorkspace<EnergyLooks> = {
  '3.0': {
    marksTap: true,
    days: { daysAgo: 0, order: ['actual', 'theoretical'], tooltipUnit: 'own' },
    months: {
      tooltipUnit: 'own',
      scaleFrom: 'shown',
      labels: { assessment: 'YYYY/MM', theoretical: 'M月' },
      legend: { assessment: { itemGap: 60 }, theoretical: { itemGap: 10 } },
      ratio: { unit: '%', marksPoints: true },
    },
  },
  '2.0': {
    marksTap: false,
    days: { daysAgo: 1, order: ['theoretical', 'actual'], tooltipUnit: 'axis' },
    months: {
      tooltipUnit: 'axis',
      scaleFrom: 'theoretical',
      labels: { assessment: 'M月', theoretical: 'M月' },
      legend: { assessment: wideMarks, theoretical: wideMarks },
      ratio: { unit: 'PR', max: 100, interval: 20, marksPoints: false },
    },
  },
}
