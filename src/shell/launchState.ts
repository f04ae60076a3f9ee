import { useEffect, useState } from 'react'
import { clearCopies } from '@/platform/browsingData'
import { splash } from '@/platform/splash'
import { endSession } from '@/services/session'
import { appStorage } from '@/store/appStorage'
import { AGREE_PRIVACY_POLICY, LOCALSTORAGE_TOKEN } from '@/utils/constants'
import { events } from '@/utils/events'
import { keepFarewell, takeFarewell } from './farewell'
import { fetchAhead } from './fetchAhead'

/**
 * Where the app is between its start and a user at work. What is stored decides the first state, an event each next:
 *
 *   NotLoaded        until storage has answered
 *   FirstLaunch      no consent is stored    → "agreePrivacyPolicy" → NotLoggedIn
 *   NotLoggedIn      no token is stored      → "loginSuccess"       → AlreadyLoggedIn
 *   AlreadyLoggedIn  both are stored         → "reLanuch"           → NotLoggedIn
 *
 * "loginSuccess" comes when the new session is stored, "reLanuch" from whoever ends the session or finds it ended.
 * Sessions begin and end one after the other (services/session.ts), so events may come late or several times. The token
 * is stored last and removed first: an app that is closed half-way starts with the login page.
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
    fetchAhead()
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
    // No form holds any yet.
    clearCopies().catch((error) => console.warn('Copies of photos and documents are still kept:', error))
    const subscriptions = [
      // iPhones keep the token of an app that is deleted and installed again.
      events.on('agreePrivacyPolicy', leaveSession),
      events.on('loginSuccess', () => {
        takeFarewell()
        setState('AlreadyLoggedIn')
      }),
      events.on('reLanuch', (reason) => {
        console.log('reLanuch triggered')
        keepFarewell(reason)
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
