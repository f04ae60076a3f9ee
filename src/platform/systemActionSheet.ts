import type { ShowSystemActionSheet } from './systemActionSheet.types'

/** Only iOS has an action sheet of its own. */
export const showSystemActionSheet: ShowSystemActionSheet = () => {
  throw new Error('Unhandled showActionSheetWithOptions')
}
