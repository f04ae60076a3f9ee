import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { StatusBar, type StatusBarStyle } from 'react-native'

export function useForceStatusBarStyle(style: StatusBarStyle) {
  useFocusEffect(useCallback(() => StatusBar.setBarStyle(style, true), [style]))
}
