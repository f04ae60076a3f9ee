import { useMemo, useState } from 'react'
import { Charts } from '@/components/chart/Charts'
import type { DayPoint } from '@/services/endpoints/devices.records'
import { generationOption } from './charts/options'

/** The last seven days (kWh); a tap marks one. */
export function DeviceDailyGenerationChart({ sourceData }: { sourceData: readonly DayPoint[] }) {
  const [selected, select] = useState<number>()
  const options = useMemo(() => generationOption(sourceData, selected), [sourceData, selected])
  return <Charts options={options} height={200} onSelected={select} />
}
