import { useMemo } from 'react'
import { Charts } from '@/components/chart/Charts'
import type { SelfUseRatioPoint } from '@/services/endpoints/profit.records'
import { useWorkspace } from '@/workspace/useWorkspace'
import { getSelfUseTrendOption, type TrendLook } from './getSelfUseTrendOption'

interface Props {
  months: readonly SelfUseRatioPoint[]
  look?: TrendLook
}

/** How the self-use rate of a station went from month to month. */
export function SelfUseTrendChart({ months, look = 'blue' }: Props) {
  const { selfUseRate } = useWorkspace().words
  const option = useMemo(() => getSelfUseTrendOption(months, selfUseRate, look), [months, selfUseRate, look])
  return <Charts options={option} height={200} />
}

/** The same in the colours of a station's page. */
export const YearSelfUseChart = ({ months }: Pick<Props, 'months'>) => <SelfUseTrendChart months={months} look="dusk" />
