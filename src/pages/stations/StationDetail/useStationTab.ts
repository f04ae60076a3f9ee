import { useState } from 'react'
import { useParams } from '@/hooks/useParams'
import { type StationTab, type StationTabKey, tabToOpen } from './tabs'

interface Choice {
  key?: StationTabKey
  systemId: string
  /** A new one builds the tab anew. */
  turn: number
}

/**
 * The tab in front. A screen that returns here names a tab or a system by new params; else only the user changes it,
 * whatever a refresh says of his rights.
 */
export function useStationTab(tabs: readonly StationTab[]) {
  const params = useParams<'StationDetail'>()
  const [followed, setFollowed] = useState(params)
  const [choice, setChoice] = useState<Choice>()

  const namesTab = Boolean(params.activeTab || params.isOverviewProgress)
  const isAsked = followed !== params && (namesTab || Boolean(params.systemId))
  if (tabs.length > 0 && (!choice || isAsked)) {
    setFollowed(params)
    const key = choice && !namesTab ? choice.key : tabToOpen(tabs, params)
    setChoice({ key, systemId: String(params.systemId ?? ''), turn: (choice?.turn ?? 0) + 1 })
  }

  const choose = (key: StationTabKey) => setChoice({ key, systemId: '', turn: choice?.turn ?? 0 })
  return [choice, choose] as const
}
