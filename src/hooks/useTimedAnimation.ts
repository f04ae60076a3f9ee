import { useCallback, useRef, useState } from 'react'
import { Animated } from 'react-native'

/** A number that moves to its target within some milliseconds. Until it is there, it takes no other target. */
export function useTimedAnimation(initialValue: number) {
  const [animateVal] = useState(() => new Animated.Value(initialValue))
  const [animating, setAnimating] = useState(false)
  const moves = useRef(false)

  const startAnimation = useCallback(
    (toValue: number) => {
      if (moves.current) return
      moves.current = true
      setAnimating(true)
      // Heights and positions can't be moved by the native driver.
      Animated.timing(animateVal, { toValue, duration: 500, useNativeDriver: false }).start(() => {
        moves.current = false
        setAnimating(false)
      })
    },
    [animateVal],
  )

  return { animateVal, startAnimation, animating }
}
