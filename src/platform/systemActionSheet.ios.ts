import { ActionSheetIOS } from 'react-native'
import type { ShowActionSheet } from './systemActionSheet.types'

export const showSystemActionSheet: ShowActionSheet | undefined = (config, callback) =>
  ActionSheetIOS.showActionSheetWithOptions(config, callback)
