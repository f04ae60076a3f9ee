import { createContext } from 'react'

export interface ActionSheetConfig {
  options: string[]
  /** Stands apart at the end. */
  cancelButtonIndex?: number
  /** Is shown in red. */
  destructiveButtonIndex?: number
  title?: string
}

export type ActionSheetCallback = (index: number) => void

export const ActionSheetContext = createContext({
  showActionSheetWithOptions(_config: ActionSheetConfig, _callback?: ActionSheetCallback): void {
    throw new Error('')
  },
})
