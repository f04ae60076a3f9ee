export interface SystemActionSheetConfig {
  options: string[]
  cancelButtonIndex?: number
  destructiveButtonIndex?: number
  title?: string
}

export type ShowSystemActionSheet = (config: SystemActionSheetConfig, callback: (index: number) => void) => void
