import type { DateLevel } from '@/components/chart/labels'
import { rowsTooltip } from '@/components/chart/tooltip'
import { getRevenueChartOption } from '@/components/revenue/getRevenueChartOption'
import { barColors } from '@/components/revenue/metrics'
import type { ParkElectricityData } from '@/services/endpoints/monitoring.records'
import { entriesOf } from '@/utils/entriesOf'

const headings: Record<DateLevel, string> = { day: 'YYYY/MM/DD', month: 'YYYY/MM', year: 'YYYY' }

/** What a park took from the grid beside what it took of its own sun. */
export function getElectricityOption({ epList, selfUseEList }: ParkElectricityData, level: DateLevel) {
  const bar = { type: 'bar', unit: 'kWh' } as const
  const series = [
    { ...bar, id: 'ep', name: '市电用电量', itemColors: barColors.first, data: entriesOf(epList?.curves) },
    {
      ...bar,
      id: 'selfUseE',
      name: '光伏消纳电量',
      itemColors: barColors.second,
      data: entriesOf(selfUseEList?.curves),
    },
  ]
  const option = getRevenueChartOption(series, level)
  return option && { ...option, tooltip: rowsTooltip({ heading: headings[level], colon: '：' }) }
}
