import { ActionSheetIOS } from 'react-native'
import type { SystemActionSheet } from './systemActionSheet'

export const showSystemActionSheet: SystemActionSheet | undefined = ActionSheetIOS.showActionSheetWithOptions
