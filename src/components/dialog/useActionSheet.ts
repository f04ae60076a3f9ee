import { useContext } from 'react'
import { ActionSheetContext } from './action-sheet/context'

/** Lets the user pick one of a few actions; the callback gets the place of the pressed one. */
export const useActionSheet = () => useContext(ActionSheetContext)
