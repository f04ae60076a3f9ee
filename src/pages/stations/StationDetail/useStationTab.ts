import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useParams } from '@/hooks/useParams'
import { type StationTab, type StationTabKey, tabToOpen } from './tabs'

interface Choice {
  key?: StationTabKey
  systemId: string
  /** A new one builds the tab anew. */
  turn: number
}

const followedWishes = { activeTab: undefined, isOverviewProgress: undefined, systemId: undefined }

/**
 * The tab in front. A screen that returns here names a tab or a system by new params; else only the user changes it,
 * whatever a refresh says of his rights.
 */
export function useStationTab(tabs: readonly StationTab[]) {
  const { setParams } = useNavigation()
  const params = useParams<'StationDetail'>()
  const [followed, setFollowed] = useState(params)
  const [choice, setChoice] = useState<Choice>()

  const namesTab = Boolean(params.activeTab || params.isOverviewProgress)
  const isAsking = namesTab || Boolean(params.systemId)
  if (tabs.length > 0 && (!choice || (followed !== params && isAsking))) {
    setFollowed(params)
    const key = choice && !namesTab ? choice.key : tabToOpen(tabs, params)
    // Who is there already keeps what he has chosen in the tab.
    if (key !== choice?.key || params.systemId)
      setChoice({ key, systemId: String(params.systemId ?? ''), turn: (choice?.turn ?? 0) + 1 })
  }

  // The params of the next return are merged with these, and would bring the same tab back.
  const isFollowed = choice !== undefined && followed === params
  useEffect(() => {
    if (isFollowed && isAsking) setParams(followedWishes)
  }, [isFollowed, isAsking, setParams])

  const choose = (key: StationTabKey) => setChoice({ key, systemId: '', turn: choice?.turn ?? 0 })
  return [choice, choose] as const
}
