import { TAVIOKESTLE_VERSION_ENUM_REVERSE } from './productApps'
import { useProductApp } from './useProductApp'

/** The user's product app, by the name that the platform has for it in queries. */
export function useIdentityCode() {
  const app = useProductApp()
  return app && TAVIOKESTLE_VERSION_ENUM_REVERSE[app]
}
