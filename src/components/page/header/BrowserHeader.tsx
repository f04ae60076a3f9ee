import { getHeaderTitle, Header } from '@react-navigation/elements'
import type { NativeStackHeaderProps } from '@react-navigation/native-stack'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HEADER_EDGE } from '../HeaderLeft'
import { HEADER_HEIGHT } from './height'

/** Gives the header in a browser the measures that the phone's own has. */
export function BrowserHeader({ options, route, back }: NativeStackHeaderProps) {
  const { headerStyle, headerLeft, ...rest } = options
  const { top } = useSafeAreaInsets()
  return (
    <Header
      {...rest}
      title={getHeaderTitle(options, route.name)}
      back={back && { title: back.title, href: back.href }}
      headerLeft={headerLeft}
      headerStyle={[{ height: HEADER_HEIGHT + top }, headerStyle]}
      headerLeftContainerStyle={{ paddingStart: HEADER_EDGE }}
      headerTitleContainerStyle={{ marginStart: 0, marginHorizontal: 0, maxWidth: 'auto' }}
      headerRightContainerStyle={{ paddingEnd: HEADER_EDGE }}
    />
  )
}
