import { useEffect, useState } from 'react'
import { splash } from '@/platform/splash'
import { endSession } from '@/services/session'
import { appStorage } from '@/store/appStorage'
import { AGREE_PRIVACY_POLICY, LOCALSTORAGE_TOKEN } from '@/utils/constants'
import { events } from '@/utils/events'

/**
 * Where the app is between its start and a user at work. Only what is stored and three events decide it:
 *
 *   NotLoaded ─┬─ no consent ────→ FirstLaunch
 *              │                        │ "agreePrivacyPolicy"
 *              ├─ no token ──────→ NotLoggedIn ←────┐
 *              │                        │ "loginSuccess", once the session is stored
 *              │                        ↓           │
 *              └─ both ──────────→ AlreadyLoggedIn ─┘
 *                                         "reLanuch", from whoever finds or makes the session end
 *
 * The token is stored last and removed first, so an app that is closed half-way starts with the login page. Sessions
 * begin and end one after the other (services/session.ts): events that come late, or several times, do no harm.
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
    const leaveSession = async () => {
      await endSession()
      setState('NotLoggedIn')
    }

    splash.hide()
    const subscriptions = [
      // iPhones keep the token of an app that is deleted and installed again.
      events.on('agreePrivacyPolicy', leaveSession),
      events.on('loginSuccess', () => setState('AlreadyLoggedIn')),
      events.on('reLanuch', () => {
        console.log('reLanuch triggered')
        void leaveSession()
      }),
    ]
    void storedState().then((stored) => setState((current) => (current === 'NotLoaded' ? stored : current)))
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe()
    }
  }, [])

  return state
}
