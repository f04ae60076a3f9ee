import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { onBackKey } from '@/platform/backKey'

/** While the screen is in front, the handler hears Android's "back"; when it answers true, nobody else does. */
export function useHardwareBackEffect(handler: () => unknown) {
  useFocusEffect(useCallback(() => onBackKey(() => handler() === true), [handler]))
}
