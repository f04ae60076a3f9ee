import { useCallback, useState } from 'react'
import type { NativeScrollEvent } from 'react-native'
import { Colors } from '@/theme'

/** So far a page can be scrolled before its header turns white. */
const CLEAR = 8

/** For a page that begins with a picture under its header, which turns white as soon as the page is scrolled. */
export function useClearHeader() {
  const [scrolled, setScrolled] = useState(false)
  const watch = useCallback(({ contentOffset }: NativeScrollEvent) => setScrolled(contentOffset.y > CLEAR), [])
  return { scrolled, watch, header: { headerTransparent: true, headerStyle: scrolled ? onWhite : onPicture } }
}

const onPicture = { backgroundColor: Colors.transparent }
const onWhite = { backgroundColor: Colors.white }
