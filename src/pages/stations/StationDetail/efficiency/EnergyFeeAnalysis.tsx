import dayjs from 'dayjs'
import { useMemo } from 'react'
import { Card } from '@/components/basic/Card'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'
import { LoadedPeriods } from '../run/usePower/LoadedPeriods'
import { type AnalysisProps, monthText } from './analysis'
import { DailyChart } from './DailyChart'
import { getDailySelfUseRate, getDailyUse } from './dailyFigures'

/** What a park pays for the energy that it uses: at which prices, and how much of it came from the own sun. */
export function EnergyFeeAnalysis(props: AnalysisProps) {
  return (
    <>
      <MonthPeriodCard {...props} />
      <DailyCharts key={monthText(props.month)} {...props} />
    </>
  )
}

const MonthPeriodCard = ({ stationId, month }: AnalysisProps) => (
  <Card titleMask title="月度分时电量">
    <LoadedPeriods
      stationId={stationId}
      timeType="month"
      startTime={dayjs(month).startOf('month').format('YYYY-MM-DD')}
      endTime={dayjs(month).endOf('month').format('YYYY-MM-DD')}
    />
  </Card>
)

function DailyCharts({ stationId, month }: AnalysisProps) {
  const query = { stationId, month: monthText(month) }
  const [electricity, load] = useLoad(useApi().energyEfficiency.electricityCurve, query)
  const curves = electricity.data?.data?.unifiedMetricCurvesList
  const use = useMemo(() => getDailyUse(entriesOf(curves)), [curves])
  const selfUseRate = useMemo(() => getDailySelfUseRate(entriesOf(curves)), [curves])
  return (
    <>
      <DailyChart title="日用电量" figures={use} height={236} request={electricity} onRetry={load} />
      <DailyChart title="日光伏消纳率" figures={selfUseRate} height={216} request={electricity} onRetry={load} />
    </>
  )
}
