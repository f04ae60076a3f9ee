import { ActionSheetIOS } from 'react-native'
import type { ShowSystemActionSheet } from './systemActionSheet.types'

export const showSystemActionSheet: ShowSystemActionSheet = (config, callback) =>
  ActionSheetIOS.showActionSheetWithOptions(config, callback)
