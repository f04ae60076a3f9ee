import { useMemo } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Charts } from '@/components/chart/Charts'
import type { EfficiencyTrendPoint } from '@/services/endpoints/efficiency.records'
import { useWorkspace } from '@/workspace/useWorkspace'
import { getOption } from './getOption'

/** "2.0" counts in kWh however much it is. */
const carries = { '3.0': 3, '2.0': Number.POSITIVE_INFINITY }

interface Props {
  weeks: readonly EfficiencyTrendPoint[]
  style?: StyleProp<ViewStyle>
}

/** What the stations gave in each of the last weeks; a tap marks one. */
export function TrendChart({ weeks, style }: Props) {
  const carry = carries[useWorkspace().id]
  const option = useMemo(() => getOption({ weeks, carry }), [weeks, carry])
  return <Charts options={option} style={style} windowMountVar="windowVariable" restoreDataZoom={false} />
}
