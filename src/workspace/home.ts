import type { ViewStyle } from 'react-native'
import type { PerWorkspace } from './types'

/** Where cards that the homes of both workspaces have differ. */
export interface HomeLook {
  surveyBanner: Pick<ViewStyle, 'marginHorizontal' | 'marginTop' | 'marginBottom'>
}

export const home: PerWorkspace<HomeLook> = {
  '3.0': { surveyBanner: { marginHorizontal: 16, marginBottom: 16 } },
  '2.0': { surveyBanner: { marginHorizontal: 20, marginTop: 30, marginBottom: 16 } },
}
