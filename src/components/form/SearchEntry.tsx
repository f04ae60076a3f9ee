import { Pressable, type StyleProp, type ViewStyle } from 'react-native'
import { SearchInput } from './SearchInput'

interface Props {
  placeholder: string
  onPress: () => void
  /** Of the box. */
  inputStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
}

/** Looks like a box to search in, and opens the page that searches. */
export function SearchEntry({ placeholder, onPress, inputStyle, style }: Props) {
  return (
    <Pressable role="button" aria-label={placeholder} onPress={onPress} style={style}>
      <SearchInput placeholder={placeholder} editable={false} pointerEvents="none" style={inputStyle} />
    </Pressable>
  )
}
