import { useEffect, useRef, useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native'
import { type SectionTab, sectionAt } from './sections'

/** While the list runs to a pressed tab, the sections that pass by leave the tab alone. */
const RUN_MS = 1000

/** Ties the tabs to the list below them: each follows the other. */
export function useSectionTabs(sections: readonly SectionTab[]) {
  const list = useRef<ScrollViewInstance>(null)
  const run = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [chosen, setChosen] = useState<string>()
  useEffect(() => () => clearTimeout(run.current), [])

  const goTo = ({ key, cumulativeHeight }: SectionTab) => {
    clearTimeout(run.current)
    run.current = setTimeout(() => {
      run.current = undefined
    }, RUN_MS)
    setChosen(key)
    list.current?.scrollTo({ y: cumulativeHeight, animated: true })
  }

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!run.current) setChosen(sectionAt(sections, nativeEvent.contentOffset.y)?.key)
  }

  return { list, activeKey: chosen ?? sections[0]?.key, goTo, follow }
}
