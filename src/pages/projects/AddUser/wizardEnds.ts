import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native'
import type { PerWorkspace } from '@/workspace/types'

interface WizardEnd {
  /** Back to where the wizard was opened. */
  leave: NavigationAction
  leavesAfterFailure: boolean
}

export const wizardEnds: PerWorkspace<WizardEnd> = {
  '3.0': { leave: StackActions.popTo('MoreAppPage'), leavesAfterFailure: false },
  '2.0': { leave: CommonActions.navigate('Services'), leavesAfterFailure: true },
}
