import { View } from 'react-native'

interface Props {
  size?: number
  mode?: 'horizontal' | 'vertical'
}

/** An empty box between two elements of a row, or of a column. */
export function Spacer({ size = 20, mode = 'horizontal' }: Props) {
  return <View style={mode === 'vertical' ? { height: size } : { width: size }} />
}
