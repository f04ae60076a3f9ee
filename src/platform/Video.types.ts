import type { StyleProp, ViewStyle } from 'react-native'

export interface VideoProps {
  uri: string
  style?: StyleProp<ViewStyle>
}
