import { getDefaultHeaderHeight as navigatorHeight } from '@react-navigation/elements'
import { screen } from '@/platform/screen'
import { system } from '@/platform/system'
import { HEADER_HEIGHT } from './header/height'

const { statusBarHeight } = screen

/** Height of a page header with the status bar, where no stack tells it. */
export function getDefaultHeaderHeight(): number {
  return system() === 'android' ? HEADER_HEIGHT + statusBarHeight : navigatorHeight(screen, false, statusBarHeight)
}
