import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ReactElement, ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import darkArrow from '@/assets/img/components/icon-back.png'
import whiteArrow from '@/assets/img/components/icon-white-back.png'
import { Colors } from '@/theme/index'
import { HeaderLeft } from '../HeaderLeft'
import { HeaderTitle, type HeaderTitleLook } from '../HeaderTitle'
import { headerLeftWrapper } from '../headerLeftWrapper'
import { headerTitleStyle } from './titleStyle'

export interface HeaderProps extends Omit<HeaderTitleLook, 'headerTitleStyle' | 'help'> {
  headerShown?: boolean
  /** The route's name when left out; "" for none. */
  title?: string
  headerBackground?: NativeStackNavigationOptions['headerBackground']
  headerTransparent?: boolean
  /** "light": a white title and back arrow. */
  returnTitleStyle?: 'light' | 'dark'
  headerRight?: ReactElement | (() => ReactNode)
  /** Replaces the whole header. */
  header?: NativeStackNavigationOptions['header']
  headerStyle?: StyleProp<ViewStyle>
  /** Replaces going back. */
  onBack?(): void
  /** Replaces the title. */
  customTitle?: ReactElement
}

/** Only what a page asks for; all else stays as the navigator has it. */
export function headerOptions(props: HeaderProps): NativeStackNavigationOptions {
  const { headerShown, title, headerBackground, headerTransparent, headerStyle, headerRight, header, onBack } = props
  const light = props.returnTitleStyle === 'light'
  const titleStyle = light ? { ...headerTitleStyle, color: Colors.txtWhite } : headerTitleStyle

  const options: NativeStackNavigationOptions = {
    headerTitle: ({ children }) =>
      props.customTitle ?? (
        <HeaderTitle
          headerTitleAlign={props.headerTitleAlign}
          isNeedBackNavOffset={props.isNeedBackNavOffset}
          headerTitleStyle={titleStyle}
          maxTitleLength={props.maxTitleLength}
          handlePress={props.handlePress}
        >
          {children}
        </HeaderTitle>
      ),
  }
  if (headerShown !== undefined) options.headerShown = headerShown
  // Names come from the platform, and no boundary stands around a header.
  if (title !== undefined) options.title = String(title)
  if (headerBackground) options.headerBackground = headerBackground
  if (headerTransparent !== undefined) options.headerTransparent = headerTransparent
  if (light) options.headerTitleStyle = titleStyle
  if (props.returnTitleStyle || typeof onBack === 'function')
    options.headerLeft = headerLeftWrapper(HeaderLeft, { backImg: light ? whiteArrow : darkArrow, onBack })
  if (headerTransparent || headerStyle)
    options.headerStyle = (headerStyle ?? {
      backgroundColor: 'transparent',
    }) as NativeStackNavigationOptions['headerStyle']
  if (headerRight) options.headerRight = typeof headerRight === 'function' ? headerRight : () => headerRight
  if (header) options.header = header
  return options
}
