import { useMemo, useState } from 'react'
import { Charts } from '@/components/chart/Charts'
import type { DayPoint } from '@/services/endpoints/devices.records'
import { irradiationOption } from './charts/options'

interface Props {
  /** W/m² on the level, and on the panels */
  sourceData1: readonly DayPoint[]
  sourceData2: readonly DayPoint[]
}

/** The sun of the last seven days; a tap marks one. */
export function IrradiationTotalsChart({ sourceData1, sourceData2 }: Props) {
  const [selected, select] = useState<number>()
  const options = useMemo(
    () => irradiationOption(sourceData1, sourceData2, selected),
    [sourceData1, sourceData2, selected],
  )
  return <Charts options={options} height={250} onSelected={select} />
}
