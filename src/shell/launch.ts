import { useEffect, useState } from 'react'
import { splash } from '@/platform/splash'
import { endSession } from '@/services/session'
import { appStorage } from '@/store/appStorage'
import { AGREE_PRIVACY_POLICY, LOCALSTORAGE_TOKEN } from '@/utils/constants'
import { events } from '@/utils/events'

/**
 * Where the app is between its start and a user at work:
 *
 *   NotLoaded ─┬─ no consent stored ──→ FirstLaunch ── "agreePrivacyPolicy" ─┐
 *              ├─ no session stored ──────────────────────────────────→ NotLoggedIn ←─ "reLanuch" ─┐
 *              └─ both stored ──→ AlreadyLoggedIn ←── "loginSuccess" ────────┘                     │
 *                                        └──────────────────────────────────────────────────────────┘
 */
export type LaunchState = 'NotLoaded' | 'FirstLaunch' | 'NotLoggedIn' | 'AlreadyLoggedIn'

async function storedState(): Promise<LaunchState> {
  try {
    await appStorage.load({ key: AGREE_PRIVACY_POLICY })
  } catch {
    return 'FirstLaunch'
  }
  try {
    // An empty token counts too: the check that follows ends such a session properly.
    await appStorage.load({ key: LOCALSTORAGE_TOKEN })
    console.log('Get LOCALSTORAGE_TOKEN Succeed:')
    return 'AlreadyLoggedIn'
  } catch (error) {
    console.log('Get LOCALSTORAGE_TOKEN err:', error)
    return 'NotLoggedIn'
  }
}

export function useLaunchState(): LaunchState {
  const [state, setState] = useState<LaunchState>('NotLoaded')

  useEffect(() => {
    splash.hide()
    const subscriptions = [
      events.on('agreePrivacyPolicy', () => {
        setState('NotLoggedIn')
        // On iOS the token outlives the removal of the app that stored it.
        void endSession()
      }),
      events.on('loginSuccess', () => setState('AlreadyLoggedIn')),
      events.on('reLanuch', async () => {
        console.log('reLanuch triggered')
        await endSession()
        setState('NotLoggedIn')
      }),
    ]
    void storedState().then((stored) => setState((current) => (current === 'NotLoaded' ? stored : current)))
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe()
    }
  }, [])

  return state
}
