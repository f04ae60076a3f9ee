import { Dimensions, PixelRatio } from 'react-native'
import { statusBarHeight } from './statusBar'
import { isBrowser } from './system'

/** A browser window can be wider than any phone; sizes stop growing here. */
const WIDEST_PHONE = 480

const { width, height } = Dimensions.get(isBrowser ? 'window' : 'screen')
// The phone may be held sideways as the app starts.
const shorter = Math.min(width, height)

/** The screen, held upright; the app never turns. */
export const screen = {
  width: isBrowser ? Math.min(shorter, WIDEST_PHONE) : shorter,
  height: Math.max(width, height),
  pixelRatio: PixelRatio.get(),
  statusBarHeight,
}
