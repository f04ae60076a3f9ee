import { Dimensions as NativeDimensions } from 'react-native'
import { screen } from '@/platform/screen'
import { Dimension, Colors as KitColors } from '@/theme'
import { platform } from './utils'

/** The same under every theme. */
export const Colors = {
  ...KitColors,
  txtLight: '#666',
  primaryColor: '#2A304B',
  desColor: '#7B8091',
  secondaryBGColor: '#F6F9FC',
  inputErrorTip: '#F83B3B',
} as const

const window = NativeDimensions.get('window')
const barHeight = platform.isAndroid ? screen.height - window.height : 0

/** Read once, when the app starts. */
export const Dimensions = {
  ...Dimension,
  screenWidth: screen.width,
  screenHeight: screen.height,
  // A browser window can be wider than the app's frame.
  windowWidth: Math.min(window.width, screen.width),
  windowHeight: window.height,
  bottomNavigatorBarHeight: platform.isIPhoneWithMonobrow ? 27 : barHeight,
} as const

/** Names of faces; a screen that asks for one brings its file. */
export const Fonts = {
  RobotoBlack: 'Roboto-Black',
  RobotoBlackItalic: 'Roboto-BlackItalic',
  RobotoBold: 'Roboto-Bold',
  RobotoBoldCondensed: 'Roboto-BoldCondensed',
  RobotoBoldCondensedItalic: 'Roboto-BoldCondensedItalic',
  RobotoBoldItalic: 'Roboto-BoldItalic',
  RobotoCondensed: 'Roboto-Condensed',
  RobotoCondensedItalic: 'Roboto-CondensedItalic',
  RobotoItalic: 'Roboto-Italic',
  RobotoLight: 'Roboto-Light',
  RobotoLightItalic: 'Roboto-LightItalic',
  RobotoMedium: 'Roboto-Medium',
  RobotoMediumItalic: 'Roboto-MediumItalic',
  RobotoRegular: 'Roboto-Regular',
  RobotoThin: 'Roboto-Thin',
  RobotoThinItalic: 'Roboto-ThinItalic',
  DINAlternateBold: 'DIN Alternate Bold',
} as const
