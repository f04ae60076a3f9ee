import { Keyboard } from 'react-native'

/**
 * For a view around fields: a press on what is no control puts the keyboard away. Without a keyboard it takes no touch,
 * or nothing in it could be scrolled.
 */
export const putsKeyboardAway = {
  onStartShouldSetResponder: () => Keyboard.isVisible(),
  onResponderRelease: () => Keyboard.dismiss(),
}
