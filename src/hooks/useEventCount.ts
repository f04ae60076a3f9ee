import { useEffect, useState } from 'react'
import { type AppEvent, events } from '@/utils/events'

/** How often something was announced while the screen is open. Added to a `refreshTrigger`, it refreshes the list. */
export function useEventCount(name: AppEvent) {
  const [count, setCount] = useState(0)
  useEffect(() => events.on(name, () => setCount((before) => before + 1)), [name])
  return count
}
