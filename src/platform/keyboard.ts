import { Keyboard } from 'react-native'
import { system } from './system'

/** iOS tells early enough to move with the keyboard; Android only when it stands. */
const when = system() === 'ios' ? 'Will' : 'Did'

export const keyboard = {
  /** Calls back with the height of the keyboard, 0 when it goes. Browsers report nothing. */
  onChange(listener: (height: number) => void): () => void {
    const shown = Keyboard.addListener(`keyboard${when}Show`, ({ endCoordinates }) => listener(endCoordinates.height))
    const hidden = Keyboard.addListener(`keyboard${when}Hide`, () => listener(0))
    return () => {
      shown.remove()
      hidden.remove()
    }
  },
  dismiss: () => Keyboard.dismiss(),
}
