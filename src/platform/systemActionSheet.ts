export type SystemActionSheet = (
  config: { options: string[]; cancelButtonIndex?: number; destructiveButtonIndex?: number; title?: string },
  callback: (index: number) => void,
) => void

/** The system's own action sheet. Only iOS has one. */
export const showSystemActionSheet: SystemActionSheet | undefined = undefined
