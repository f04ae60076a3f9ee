import { StackActions, useNavigation } from '@react-navigation/native'
import { useNavigate } from '@/hooks/useNavigate'

type Step = 'PvCalculationCreateAndEdit' | 'CalculationResult'

/** Right above one another, these are about the same project. */
const steps = ['PvCalculationCreateAndEdit', 'CalculationResult', 'PvCalculationProjectInfo']

/**
 * Leads from a form to its result, and from there back to that form. One that lies further below, such as under the
 * history, may hold what was not calculated yet: it stays.
 */
export function useCalculationStep() {
  const navigation = useNavigation()
  const navigate = useNavigate()
  return <Name extends Step>(name: Name, params: ReactNavigation.RootParamList[Name]) => {
    const names = navigation.getState()?.routes.map((route) => route.name) ?? []
    const ofProject = names.slice(names.findLastIndex((one) => !steps.includes(one)) + 1)
    if (ofProject.includes(name)) navigation.dispatch(StackActions.popTo(name, params))
    else navigate(name, params)
  }
}
