import { useCallback, useState } from 'react'
import { Animated } from 'react-native'
import { isBrowser } from '@/platform/system'

export function useAnimationOpacity(initial: number) {
  const [opacity] = useState(() => new Animated.Value(initial))
  const startAnimationOpacity = useCallback(
    (toValue: number, done?: () => void) => {
      Animated.timing(opacity, { toValue, duration: 200, useNativeDriver: !isBrowser }).start(done)
    },
    [opacity],
  )
  return { opacity, startAnimationOpacity }
}
