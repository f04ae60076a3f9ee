import { useEffect, useMemo } from 'react'
import { BottomTabs } from '@/components/page/BottomTabs'
import { Waiting } from '@/components/page/Waiting'
import { useJpush } from '@/services/push/JpushProvider'
import { useWorkspace } from '@/workspace/useWorkspace'
import { StartPrompts } from '../prompts/StartPrompts'
import { usePromptChain } from '../prompts/usePromptChain'
import { tabItem } from './tabItems'
import { usePermittedTabs } from './usePermittedTabs'
import { useUnreadDot } from './useUnreadDot'

/** The home of a logged-in user: the tabs that the permissions allow and, over them, what is to be told at the start. */
export default function TabsNavigationCenter() {
  const { id } = useWorkspace()
  const tabs = usePermittedTabs()
  const unread = useUnreadDot(tabs !== undefined && tabs.length > 1)
  const prompts = usePromptChain()
  const { initJpush } = useJpush()
  const items = useMemo(() => tabs?.map((tab) => tabItem(id, tab, unread)), [id, tabs, unread])

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for the user who has just come
  useEffect(initJpush, [])

  if (!items) return <Waiting />
  return (
    <>
      <BottomTabs tabs={items} />
      <StartPrompts {...prompts} />
    </>
  )
}
