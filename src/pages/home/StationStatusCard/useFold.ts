import { useState } from 'react'
import { Animated, type LayoutChangeEvent } from 'react-native'

const FOLD_MS = 300

/** A list of which only the beginning shows until it is expanded. */
export function useFold(collapsedHeight: number) {
  const [height] = useState(() => new Animated.Value(collapsedHeight))
  const [fullHeight, setFullHeight] = useState(collapsedHeight)
  const [expanded, setExpanded] = useState(false)

  const moveTo = (toValue: number, duration = FOLD_MS) =>
    Animated.timing(height, { toValue, duration, useNativeDriver: false }).start()

  return {
    height,
    expanded,
    /** To be told whenever the whole list is laid out. */
    measure({ nativeEvent }: LayoutChangeEvent) {
      setFullHeight(nativeEvent.layout.height)
      if (expanded) moveTo(nativeEvent.layout.height)
    },
    toggle() {
      moveTo(expanded ? collapsedHeight : fullHeight)
      setExpanded(!expanded)
    },
    collapse({ animated }: { animated: boolean }) {
      moveTo(collapsedHeight, animated ? FOLD_MS : 0)
      setExpanded(false)
    },
  }
}

export type Fold = ReturnType<typeof useFold>
