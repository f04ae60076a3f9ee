import { createContext } from 'react'
import type { ShowActionSheet } from '@/platform/systemActionSheet.types'

const unprovided: ShowActionSheet = () => {
  throw new Error('')
}

export const ActionSheetContext = createContext({ showActionSheetWithOptions: unprovided })
