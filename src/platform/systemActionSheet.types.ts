export interface ActionSheetConfig {
  options: string[]
  /** Stands apart at the end. */
  cancelButtonIndex?: number
  /** Is shown in red. */
  destructiveButtonIndex?: number
  title?: string
}

/** The callback gets the place of the pressed option. */
export type ShowActionSheet = (config: ActionSheetConfig, callback: (index: number) => void) => void
