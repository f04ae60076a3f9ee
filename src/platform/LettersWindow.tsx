import MaskedView from '@react-native-masked-view/masked-view'
import { LinearGradient } from 'expo-linear-gradient'
import type { ComponentType, ReactElement } from 'react'
import type { ViewProps } from 'react-native'
import type { LettersWindowProps } from './LettersWindow.types'

// The library's own types build on one that React Native no longer has.
const Mask = MaskedView as ComponentType<ViewProps & { maskElement: ReactElement }>

/** A gradient that is seen through the letters of a text. */
export function LettersWindow({ letters, style, ...gradient }: LettersWindowProps) {
  return (
    <Mask style={style} maskElement={letters({ backgroundColor: 'transparent' })}>
      <LinearGradient {...gradient}>{letters({ opacity: 0 })}</LinearGradient>
    </Mask>
  )
}
