import type { ScrollViewProps, ViewStyle } from 'react-native'

interface Snapping {
  view: ScrollViewProps
  row: ViewStyle
}

/** What a scroll view and its rows need to come to rest on a row. */
export const snapping = (rowHeight: number): Snapping => ({
  view: { snapToInterval: rowHeight, decelerationRate: 'fast' },
  row: {},
})
