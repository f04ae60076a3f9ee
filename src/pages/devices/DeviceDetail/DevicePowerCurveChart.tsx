import { useMemo } from 'react'
import { Charts } from '@/components/chart/Charts'
import type { DayPoint } from '@/services/endpoints/devices.records'
import { powerCurveOption } from './charts/options'

interface Props {
  /** W */
  sourceData: readonly DayPoint[]
  /** "YYYY-MM-DD" */
  date: string
}

export function DevicePowerCurveChart({ sourceData, date }: Props) {
  const options = useMemo(() => powerCurveOption(sourceData, date), [sourceData, date])
  return <Charts options={options} height={200} />
}
