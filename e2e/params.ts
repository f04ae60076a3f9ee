import type { ScreenName } from '@/hooks/useNavigate'

/** What screens cannot do without, for whoever just wants to see them. The simulated stations are 10001 and on. */
export const usualParams: { [Name in ScreenName]?: ReactNavigation.RootParamList[Name] } = {}
