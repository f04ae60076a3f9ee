import { useSelector } from 'react-redux'
import { TAVIOKESTLE_VERSION_ENUM_REVERSE } from './productApps'
import type { StoreState } from './state'

/** The user's product app, by the name that the platform has for it in queries. */
export function useIdentityCode() {
  const app = useSelector((state: StoreState) => state.tavioKestleVersion?.current)
  return app && TAVIOKESTLE_VERSION_ENUM_REVERSE[app]
}
