import { useState } from 'react'
import { useFollowingState } from '@/hooks/useFollowingState'
import { useLasting } from '@/hooks/useLasting'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'
import { lastSixMonths } from './months'

type Id = string | number

/** The gates of a station in some months, and the one that is looked at: the first, unless another is chosen. */
export function useGates(stationId?: Id, opened?: Id) {
  const [range, setRange] = useState(lastSixMonths)
  const [chosen, choose] = useFollowingState(opened)
  const [startMonth, endMonth] = range
  const [{ data, error, loading }, load] = useLoad(
    useApi().powerFactor.powerFactorMonthGridNodesV2,
    stationId ? { stationId, startMonth, endMonth } : null,
  )
  const known = useLasting(data)
  const gates = known && entriesOf(known.data?.dataList)
  const shown = gates?.find(({ id }) => String(id) === String(chosen)) ?? gates?.[0]
  return {
    gates,
    /** Until the gates are known, the one with which the screen was opened. */
    gateId: gates ? shown?.id : chosen,
    choose,
    range,
    setRange,
    failed: !loading && error !== undefined,
    load,
  }
}
