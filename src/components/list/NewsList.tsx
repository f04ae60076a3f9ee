import { useRef, useState } from 'react'
import type { NativeScrollEvent } from 'react-native'
import { useEvent } from '@/hooks/useEvent'
import { List, type ListProps } from './List'

/** Below it, in points, the user no longer sees what has come at the top. */
const TOP = 100

interface Props<Row> extends Omit<ListProps<Row>, 'fetchResponse' | 'onScroll' | 'covered'> {
  /** The newest rows have come, and the user is at the top of the list. */
  onSeen: () => void
}

/** A list of notices, the newest first, that knows when they have been seen. */
export function NewsList<Row>({ onSeen, refreshTrigger = 0, ...props }: Props<Row>) {
  const place = useRef(0)
  const hasMissed = useRef(false)
  const [renewal, setRenewal] = useState({ count: 0, trigger: -1 })
  const onScroll = useEvent(({ contentOffset, layoutMeasurement }: NativeScrollEvent) => {
    // In a browser a covered list has lost its height, and its place with it.
    if (layoutMeasurement.height === 0) return
    place.current = contentOffset.y
    if (!hasMissed.current || place.current > TOP) return
    hasMissed.current = false
    // Even more may have come since then: only what the list shows now is seen.
    setRenewal(({ count }) => ({ count: count + 1, trigger: refreshTrigger }))
  })
  const receive = () => {
    // Rows that are read from their beginning take the user to the top by themselves.
    hasMissed.current = place.current > TOP && !props.beginsAnew
    if (!hasMissed.current) onSeen()
  }
  return (
    <List<Row>
      {...props}
      refreshTrigger={refreshTrigger + renewal.count}
      // Nobody has asked for a renewal by itself: it needs no sign.
      covered={renewal.trigger === refreshTrigger}
      onScroll={onScroll}
      fetchResponse={receive}
    />
  )
}
