import { useRoute } from '@react-navigation/native'
import type { ScreenName } from './useNavigate'

/** The same at each drawing, so that effects rest. */
const NONE = {}

/**
 * What the screen of this name was opened with, as the feature's `params.ts` declares it. Notifications and menus of the
 * platform open some screens by their bare names: these read it as a `Partial`.
 */
export const useParams = <Name extends ScreenName>() =>
  (useRoute().params ?? NONE) as NonNullable<ReactNavigation.RootParamList[Name]>
