import { useEffect, useEffectEvent, useState } from 'react'

interface Animations {
  /** Begins to show; settles when that has ended. */
  onAnimationWillStart?(): Promise<void>
  /** Begins to hide; settles when that has ended. */
  onAnimationWillEnd?(): Promise<void>
}

/** Whether an animated view is to be drawn: as long as it is visible, and until it has been hidden. */
export function useAnimationVisible({ onAnimationWillStart, onAnimationWillEnd }: Animations, visible: boolean) {
  const [lingers, setLingers] = useState(visible)
  const show = useEffectEvent(async () => onAnimationWillStart?.())
  const hide = useEffectEvent(async () => onAnimationWillEnd?.())

  useEffect(() => {
    let latest = true
    const finish = () => latest && setLingers(visible)
    if (visible) show().then(finish, finish)
    else hide().then(finish, finish)
    return () => {
      latest = false
    }
  }, [visible])

  return visible || lingers
}
