import { useState } from 'react'
import { useFollowingState } from '@/hooks/useFollowingState'
import { useLastKnown } from '@/hooks/useLastKnown'
import { useLoad } from '@/hooks/useLoad'
import type { PfNodeOption } from '@/services/endpoints/analysis.records'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'
import { lastSixMonths } from './months'

type Id = string | number

export interface GateOption {
  id: string
  name: string
}

/** One form for all ids: else a gate would be asked for again once the platform writes its id in another. */
const gatesIn = (list?: PfNodeOption[]): GateOption[] =>
  entriesOf(list).map(({ id, name }) => ({ id: String(id), name }))

/** The gates of a station in some months, and the one that is looked at: the first, unless another is chosen. */
export function useGates(stationId?: Id, opened?: Id) {
  const [range, setRange] = useState(lastSixMonths)
  const [chosen, choose] = useFollowingState(opened ? String(opened) : undefined)
  const [startMonth, endMonth] = range
  const [request, load] = useLoad(
    useApi().powerFactor.powerFactorMonthGridNodesV2,
    stationId ? { stationId, startMonth, endMonth } : null,
  )
  const known = useLastKnown(request.data)
  const gates = known && gatesIn(known.data?.dataList)
  const shown = gates?.find(({ id }) => id === chosen) ?? gates?.[0]
  return {
    gates,
    /** Until the gates are known, the one with which the screen was opened. */
    gateId: gates ? shown?.id : chosen,
    choose,
    range,
    setRange,
    request,
    load,
  }
}
