import type { Ref } from 'react'
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native'

/** Scrolls to the side, within a page that scrolls up and down. */
export const Sideways = (props: ScrollViewProps & { ref?: Ref<ScrollViewInstance> }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    // A tap on an iPhone's clock leads to the top only where a single view offers that.
    scrollsToTop={false}
    {...props}
  />
)
