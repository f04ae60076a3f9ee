// Modules wait until they are needed; this one hears from now on what is tapped before the tabs stand.
import '@/platform/push'
import { createContext, type PropsWithChildren, useContext, useEffect, useMemo, useRef, useState } from 'react'
import { stores } from '@/store/stores'
import { useWorkspace } from '@/workspace/useWorkspace'
import { createPushSession } from './pushSession'
import { useOpenNotification } from './useOpenNotification'

interface JpushContextValue {
  aliasName?: string
  connected: boolean
  /** Begins push for the logged-in user. */
  initJpush: () => void
  /** Ends it. */
  deleteAlias: () => void
}

const JpushContext = createContext<JpushContextValue>({
  aliasName: '',
  connected: false,
  initJpush: () => {},
  deleteAlias: () => {},
})

export const useJpush = () => useContext(JpushContext)

interface Props extends PropsWithChildren {
  /** Hears why a tapped notification opens nothing. */
  onFailure(reason: unknown): void
  /** Shows that one is under way. Returns the function that ends the sign. */
  showSign(): () => void
}

/**
 * Push for the screens of one workspace. The alias stays when they go: Android takes them away as soon as the user swipes
 * the app away, and he still wants his alarms. The login pages delete it.
 */
export function JpushProvider({ onFailure, showSign, children }: Props) {
  const { id } = useWorkspace()
  const [connected, setConnected] = useState(false)
  const openNotification = useOpenNotification(showSign)
  const open = (extras: Record<string, unknown>) => void openNotification(extras).catch(onFailure)
  const latestOpen = useRef(open)
  useEffect(() => {
    latestOpen.current = open
  })

  const session = useMemo(
    () =>
      createPushSession({
        userId: () => stores[id].getState().user.id,
        onConnected: setConnected,
        onOpened: (extras) => latestOpen.current(extras),
      }),
    [id],
  )
  useEffect(() => session.stopListening, [session])

  const value = useMemo(
    () => ({ connected, initJpush: session.init, deleteAlias: session.deleteAlias }),
    [connected, session],
  )
  return <JpushContext value={value}>{children}</JpushContext>
}
