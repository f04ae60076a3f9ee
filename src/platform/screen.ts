import { Dimensions, PixelRatio, StatusBar } from 'react-native'
import { isBrowser } from './system'

/** A browser window can be wider than any phone; sizes stop growing here. */
const WIDEST_PHONE = 480

const { width, height } = Dimensions.get(isBrowser ? 'window' : 'screen')

/** The screen as it was when the app started; the app never turns. */
export const screen = {
  width: isBrowser ? Math.min(width, WIDEST_PHONE) : width,
  height,
  pixelRatio: PixelRatio.get(),
  statusBarHeight: StatusBar.currentHeight ?? 0,
}
