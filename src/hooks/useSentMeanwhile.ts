import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { events } from '@/utils/events'
import { useEvent } from './useEvent'
import { useIsInFront } from './useInFront'
import type { Renewal } from './useLoad'
import { useOnReturnToApp } from './useOnReturnToApp'

/** How often the user has sent something. */
let sent = 0

const OUTDATED = ''

export function noteSent() {
  sent += 1
}

// What the platform takes only after its user has gone on counts once more.
events.on('savedLate', noteSent)

/** Windows that lie over the screens. */
let windows = 0
events.on('windowOpened', () => {
  windows += 1
})
events.on('windowClosed', () => {
  windows -= 1
})

const today = () => new Date().toDateString()

/** What is loaded now holds until this changes: the user sends something, or another day begins. */
const present = () => `${today()} ${sent}`

/**
 * Renews a screen whenever its user comes back to it after he has sent something or on another day: what it shows may be
 * out of date then. So does his return to the app on another day, and the next return where something could not be renewed.
 */
export function useSentMeanwhile(): Renewal {
  const [renewals, setRenewals] = useState(0)
  const known = useRef(present())
  const isInFront = useIsInFront()
  const renew = useEvent(() => {
    const now = present()
    if (known.current === now || !isInFront()) return
    known.current = now
    setRenewals((before) => before + 1)
  })
  // What is being written in a window would go with the row to which it belongs.
  const waitsForWindow = useRef(false)
  const followDay = useEvent(() => {
    waitsForWindow.current = windows > 0
    if (!waitsForWindow.current && !known.current.startsWith(today())) renew()
  })
  useFocusEffect(useCallback(() => renew(), [renew]))
  useOnReturnToApp(followDay)
  useEffect(
    () =>
      events.on('windowClosed', () => {
        if (waitsForWindow.current) followDay()
      }),
    [followDay],
  )
  useEffect(() => events.on('savedLate', renew), [renew])
  return useMemo(() => {
    const hear = (outcome: Promise<boolean>) =>
      void outcome.then((isRenewed) => {
        if (!isRenewed) known.current = OUTDATED
      })
    return { turn: renewals, hear }
  }, [renewals])
}
