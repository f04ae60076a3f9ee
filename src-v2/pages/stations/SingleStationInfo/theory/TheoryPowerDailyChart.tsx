import { useMemo } from 'react'
import { Card } from '@/components/basic/Card'
import { Charts } from '@/components/chart/Charts'
import { LoadFrame } from '@/components/page/LoadFrame'
import type { TheoryPowerCurves } from '@/services/endpoints/monitoring.records'
import type { RequestState } from '@/services/useRequest'
import { powerOption } from './powerOption'

interface Props {
  request: RequestState<TheoryPowerCurves>
  onRetry: () => void
}

/** The power of a station in the course of a day, beside what the sun allowed. */
export function TheoryPowerDailyChart({ request, onRetry }: Props) {
  const curves = request.data?.data ?? undefined
  const options = useMemo(() => powerOption(curves), [curves])
  return (
    <Card title="理论功率日趋势图" titleMask>
      <LoadFrame request={request} onRetry={onRetry}>
        <Charts options={options} height={250} />
      </LoadFrame>
    </Card>
  )
}
