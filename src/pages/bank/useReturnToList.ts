import { StackActions, useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'

/** Leaves a project for the lists at one of their tabs, whatever the user has opened since. */
export function useReturnToList() {
  const navigation = useNavigation()
  return useCallback(
    (activeKey?: string) => navigation.dispatch(StackActions.popTo('BankProjectList', { activeKey })),
    [navigation],
  )
}
