import dayjs from 'dayjs'
import { useMemo, useState } from 'react'
import { LONG, useToast } from '@/components/dialog/useToast'
import { useLastKnown } from '@/hooks/useLastKnown'
import { useLoad } from '@/hooks/useLoad'
import type { PfNodeOption } from '@/services/endpoints/analysis.records'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'

const none: PfNodeOption[] = []

/**
 * The gates of a station in a month ("YYYY-MM"), now without one. They stay while those of another month are on their
 * way, and the chosen one stays chosen as long as it is among them.
 */
export function useGates(stationId?: string | number, month = dayjs().format('YYYY-MM')) {
  const toast = useToast()
  const [request, load] = useLoad(
    useApi().stationMaintain.nodeList,
    stationId === undefined ? null : { stationId, monthDate: month },
    (reason) => toast(reason, LONG),
  )
  const { data: answer, error } = request
  const found = useMemo(() => {
    const gates = entriesOf(answer?.data?.dataList)
    return gates.length > 0 ? { stationId, gates } : undefined
  }, [answer, stationId])
  const known = useLastKnown(found)
  const gates = known && known.stationId === stationId ? known.gates : none

  const [chosenId, choose] = useState<PfNodeOption['id']>()
  const gate = gates.find(({ id }) => id === chosenId) ?? gates[0]
  return { gates, gate, choose, reload: () => void (error && load()) }
}
