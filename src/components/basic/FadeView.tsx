import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, type ViewProps } from 'react-native'
import { isBrowser } from '@/platform/system'

const FADE_MS = 150

interface Props extends ViewProps {
  visible: boolean
  animationStart?(): void
  /** Called when it has faded out and is gone. */
  animationEnd?(): void
}

export function FadeView({ visible, animationStart, animationEnd, style, ...props }: Props) {
  const [opacity] = useState(() => new Animated.Value(0))
  const [lingers, setLingers] = useState(false)
  const onStart = useEffectEvent(() => animationStart?.())
  const onEnd = useEffectEvent(() => animationEnd?.())

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: visible ? 1 : 0,
      duration: FADE_MS,
      useNativeDriver: !isBrowser,
    })
    fade.start(({ finished }) => {
      if (!finished || visible) return
      setLingers(false)
      onEnd()
    })
    if (visible) {
      setLingers(true)
      onStart()
    }
    return () => fade.stop()
  }, [visible, opacity])

  if (!visible && !lingers) return null
  return <Animated.View {...props} style={[style, { opacity }]} />
}
