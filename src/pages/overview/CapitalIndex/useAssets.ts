import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { useEvent } from '@/hooks/useEvent'
import { useFlush } from '@/hooks/useFlush'
import { useLoad } from '@/hooks/useLoad'
import { usePull } from '@/hooks/usePull'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { appState } from '@/platform/appState'
import { useApi } from '@/services/useApi'
import type { StoreState } from '@/store/stores'
import { events } from '@/utils/events'
import { addCurves, addOverview, addRanking, addStatistics } from './figures'
import { useGathered } from './useGathered'

/** All that the page shows. Each figure has a request of its own, and none waits for another. */
export function useAssets() {
  const { user, manager, asset, scoreRank, maintainTask } = useApi()
  const tenantId = useSelector((state: StoreState) => state.user.tenantId)
  const toast = useToast()
  // Who pulls the page down is told; all else is asked for again without a word.
  const tell = (reason: string) => {
    if (pull.refreshing) toast(reason, SHORT)
  }

  const person = useLoad(user.userInfo)
  const logo = useLoad(manager.logo, tenantId ? { applicationCode: 'Ovik', tenant_id: tenantId } : null)
  const overview = useLoad(asset.overview, {}, tell)
  const ranking = useLoad(scoreRank.profits, { current: 1, size: 1 })
  const curves = useLoad(asset.monthlyCurve)
  const statistics = useLoad(asset.statisticsInfo)
  const tasks = useLoad(maintainTask.taskOverview)

  /** Resolves with the totals; the rest comes when it comes. */
  const load = useEvent(() => {
    for (const [, loadOne] of [person, logo, ranking, curves, statistics, tasks]) void loadOne()
    const [, loadOverview] = overview
    return loadOverview()
  })
  useEffect(
    () =>
      appState.onChange((state) => {
        if (state === 'active') void load()
      }),
    [load],
  )
  // What they count may have been dealt with meanwhile, and the sun has gone on.
  useUpdateEffect(() => {
    for (const [, loadFigures] of [overview, statistics, tasks]) void loadFigures()
  }, [useFlush()])
  const pull = usePull(() => {
    events.emit('fetchUpgradeTips')
    return load()
  })

  return {
    loads: { overview, ranking, curves, statistics, tasks },
    companyName: person[0].data?.data?.companyName,
    logo: logo[0].data?.data?.squareLogoFileUrl,
    totals: useGathered(overview[0].data?.data, addOverview, { summary: {}, today: {} }),
    best: useGathered(ranking[0].data?.data, addRanking, undefined),
    curves: useGathered(curves[0].data?.data, addCurves, {}),
    statistics: useGathered(statistics[0].data?.data, addStatistics, { newGrid: {}, powerFactor: {} }),
    /** Nothing until somebody has counted them. */
    tasks: tasks[0].data && (tasks[0].data.data ?? {}),
    pull,
  }
}
