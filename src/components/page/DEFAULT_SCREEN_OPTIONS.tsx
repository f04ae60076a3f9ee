import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import darkArrow from '@/assets/img/components/icon-back.png'
import { isBrowser } from '@/platform/system'
import { Colors } from '@/theme/index'
import { HeaderLeft } from './HeaderLeft'
import { BrowserHeader } from './header/BrowserHeader'
import { headerTitleStyle } from './header/titleStyle'
import { headerLeftWrapper } from './headerLeftWrapper'

/** The header of every stack screen; its `PageContainer` puts the title in. */
export const DEFAULT_SCREEN_OPTIONS: NativeStackNavigationOptions = {
  headerStyle: { backgroundColor: Colors.white },
  headerTintColor: Colors.txtDark,
  headerTitleStyle,
  animation: 'slide_from_right',
  headerLeft: headerLeftWrapper(HeaderLeft, { backImg: darkArrow }),
  headerTitle: () => null,
  headerShadowVisible: false,
  headerBackButtonDisplayMode: 'minimal',
  headerBackVisible: false,
  // iOS 26 would leave the page by a swipe from anywhere, also on a chart or a map.
  fullScreenGestureEnabled: false,
  // Keeps iOS 26 from setting the back arrow and the right part on plates of glass.
  headerLeftBackgroundVisible: false,
  headerRightBackgroundVisible: false,
  ...(isBrowser && { header: BrowserHeader }),
}
