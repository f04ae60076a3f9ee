import { useEffect, useMemo, useState } from 'react'
import { QUIET_REASONS, useListMessages } from '@/components/list/useListMessages'
import { useEvent } from '@/hooks/useEvent'
import { useReturnCount } from '@/hooks/useReturnCount'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { useProductApp } from '@/store/useProductApp'
import { entriesOf } from '@/utils/entriesOf'
import { conditionsFor, type StationFilter } from './stationFilter'

/**
 * All stations that a filter lets through, asked for anew with each new filter. Those that are shown stay until others
 * have come, and after a failure unless they answer another question; only such a question is under way visibly.
 */
export function useStations(filter: StationFilter) {
  const productApp = useProductApp()
  const [{ data, loading, error }, run, handle] = useRequest(useApi().newAssets.list, { parallel: false })
  const tell = useListMessages(QUIET_REASONS)
  const question = JSON.stringify([productApp, filter])
  /** The question to which the stations are the answer. */
  const [answered, setAnswered] = useState<string>()

  const load = useEvent(async () => {
    try {
      await run({ current: 1, size: -1, queryConditions: conditionsFor(filter) })
      setAnswered(question)
      return true
    } catch (reason) {
      tell(reason, 'first')
      return false
    }
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: an equal filter asks again, too.
  useEffect(() => {
    void load()
    return handle.abort
  }, [filter, load, handle])
  useUpdateEffect(() => void load(), [useReturnCount()])

  const stations = useMemo(() => data && entriesOf(data.data?.dataList), [data])
  const isOther = answered !== question
  return { stations, answered, loading: loading && isOther, failed: error !== undefined && isOther, load }
}
