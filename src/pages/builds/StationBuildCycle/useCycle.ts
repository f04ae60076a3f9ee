import { useEffect, useRef, useState } from 'react'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { LONG, useToast } from '@/components/dialog/useToast'
import { useEvent } from '@/hooks/useEvent'
import { useIsInFront } from '@/hooks/useInFront'
import type { BuildCycle, Transformer } from '@/services/endpoints/builds.records'
import { useApi } from '@/services/useApi'
import { type Run, useRequest } from '@/services/useRequest'
import { reasonOf } from '@/utils/failures'
import { OVER, useRequireOpen } from '../useRequireOpen'
import { type Cycle, refreshCycle, statusOf } from './cycle'

/** The build of a station, step by step. There is no cycle before the first answer. */
export function useCycle(stationId: string | number) {
  const api = useApi().stationBuildNew
  const [, askLatest, latestCalls] = useRequest(api.latestStatus, { parallel: false })
  const [, askStep, stepCalls] = useRequest(api.show, { parallel: false })
  const askWhetherOpen = useRequireOpen(stationId)
  const toast = useToast()
  const underLoading = useUnderLoading()
  // Another screen may offer to try everything again that has failed.
  const isInFront = useIsInFront()
  const [cycle, setCycle] = useState<Cycle>()
  const [failed, setFailed] = useState(false)
  // Answers come in any order: the step that was asked for last stays.
  const asked = useRef(0)
  const shown = useRef(0)

  const show = useEvent(async (answer: ReturnType<Run<BuildCycle>>) => {
    const turn = ++asked.current
    // Before the first answer the page itself shows that it loads.
    const { data } = await (cycle ? underLoading(answer) : answer)
    if (turn < shown.current) return
    if (data?.allowVisitFlag) {
      shown.current = turn
      setCycle((known) => refreshCycle(known, data))
    }
    return data
  })

  async function ask(run: Run<BuildCycle>, params?: object) {
    try {
      return await show(run({ stationId, ...params }))
    } catch (reason) {
      if (isInFront()) toast(reasonOf(reason), LONG)
    }
  }

  const loadLatest = useEvent(async () => {
    setFailed(false)
    const record = await ask(askLatest)
    setFailed(!record?.allowVisitFlag)
  })

  const reload = useEvent(async () => {
    const record = await ask(askStep, { status: cycle?.currStatus })
    if (record && !record.allowVisitFlag) await loadLatest()
    return record
  })

  const requireOpen = useEvent(() =>
    underLoading(askWhetherOpen()).catch((reason) => {
      if (reason === OVER) void reload()
      throw reason
    }),
  )

  const visit = useEvent(async (step: number) => {
    const record = await ask(askStep, { status: statusOf(step) })
    if (record && !record.allowVisitFlag) toast('不能跳过未完成的步骤', LONG)
  })

  useEffect(() => {
    void loadLatest()
    return () => {
      latestCalls.abort()
      stepCalls.abort()
    }
  }, [loadLatest, latestCalls, stepCalls])

  const setDraft = useEvent((draft: Transformer[]) => setCycle((known) => known && { ...known, draft }))
  /** Rows that were never saved go when the user stops editing. */
  const toggleWrite = useEvent(() =>
    setCycle(
      (known) =>
        known && {
          ...known,
          write: !known.write,
          draft: known.content?.transformers?.length ? known.draft : undefined,
        },
    ),
  )
  const unlessOver =
    <Input extends unknown[]>(action: (...input: Input) => void) =>
    (...input: Input) =>
      cycle?.latestStatus === 0 ? toast(OVER, LONG) : action(...input)

  return { cycle, failed, show, loadLatest, reload, visit, setDraft, toggleWrite, unlessOver, requireOpen }
}
