import MaskedView from '@react-native-masked-view/masked-view'
import { LinearGradient } from 'expo-linear-gradient'
import type { LettersWindowProps } from './LettersWindow.types'

/** A gradient that is seen through the letters of a text. */
export function LettersWindow({ letters, style, ...gradient }: LettersWindowProps) {
  return (
    <MaskedView style={style} maskElement={letters({ backgroundColor: 'transparent' })}>
      <LinearGradient {...gradient}>{letters({ opacity: 0 })}</LinearGradient>
    </MaskedView>
  )
}
