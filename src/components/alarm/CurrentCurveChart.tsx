import { useMemo } from 'react'
import { Charts } from '@/components/chart/Charts'
import { type CurveChartData, chartOption } from './current-curve/chartOption'

/** The current of PV strings as smooth lines. */
export function CurrentCurveChart({ chartData }: { chartData: CurveChartData }) {
  const options = useMemo(() => chartOption(chartData), [chartData])
  return <Charts options={options} height={200} />
}
