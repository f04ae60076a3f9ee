import { useMemo, useState } from 'react'
import { Charts } from '@/components/chart/Charts'
import type { DailyCurvePoint, DailyCurveType } from '@/services/endpoints/dailyCurves.records'
import { events } from '@/utils/events'
import { getOption } from './getOption'
import { useKindNames } from './useKindNames'

interface Props {
  points: readonly DailyCurvePoint[]
  kind: DailyCurveType
}

/** The days can be drawn apart with two fingers; a tap marks one. */
export function DailyChart({ points, kind }: Props) {
  const name = useKindNames()[kind]
  const [selected, select] = useState<number>()
  const option = useMemo(() => getOption({ points, kind, name, selected }), [points, kind, name, selected])
  return (
    <Charts
      options={option}
      style={{ flex: 1 }}
      windowMountVar="windowVariable"
      restoreDataZoom={false}
      onSelected={(index) => {
        select(index)
        events.emit('CloseDropdownSelect')
      }}
    />
  )
}
