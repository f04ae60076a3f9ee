import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'

/** A number that changes each time the screen comes to the front: as a list's trigger it makes the list load anew. */
export function useFlush() {
  const [flush, setFlush] = useState(0)
  useFocusEffect(useCallback(() => setFlush((last) => 1 - last), []))
  return flush
}
