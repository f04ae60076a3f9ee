import type { NavigationState } from '@react-navigation/native'
import { type ReactNode, useEffect, useReducer } from 'react'
import { events } from '@/utils/events'
import { TapShield } from '../TapShield'

interface Props {
  state: NavigationState
  children: ReactNode
}

/** Shields each screen that comes to the top, also when a window over it closes. */
export function TapGuard({ state, children }: Props) {
  const [closedWindows, countWindow] = useReducer((count: number) => count + 1, 0)
  useEffect(() => events.on('windowClosed', countWindow), [])
  return (
    <>
      {children}
      <TapShield key={`${state.routes[state.index]?.key} ${closedWindows}`} />
    </>
  )
}
