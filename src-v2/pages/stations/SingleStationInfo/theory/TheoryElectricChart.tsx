import { useMemo, useState } from 'react'
import { Card } from '@/components/basic/Card'
import { Charts } from '@/components/chart/Charts'
import { LoadFrame } from '@/components/page/LoadFrame'
import type { TheoryElectricRecord } from '@/services/endpoints/monitoring.records'
import type { RequestState } from '@/services/useRequest'
import { entriesOf } from '@/utils/entriesOf'
import { electricOption } from './electricOption'

interface Props {
  request: RequestState<{ dataList?: TheoryElectricRecord[] }>
  onRetry: () => void
}

/** What a station made on the last seven days, beside what it should have made. */
export function TheoryElectricChart({ request, onRetry }: Props) {
  const [selected, setSelected] = useState<number>()
  const [record] = entriesOf(request.data?.data?.dataList)
  const options = useMemo(() => electricOption(record, selected), [record, selected])
  return (
    <Card title="理论发电量" titleMask>
      <LoadFrame request={request} onRetry={onRetry}>
        <Charts options={options} height={250} onSelected={setSelected} />
      </LoadFrame>
    </Card>
  )
}
