import { type EntryAnimationsValues, withTiming } from 'react-native-reanimated'

/**
 * A sheet comes up from the lower edge while its window fades in. It is laid out in its place and only drawn lower: a
 * phone tells a new window late what its own bars leave free, and a place to move to would be wrong by then.
 */
export function rise({ windowHeight }: EntryAnimationsValues) {
  'worklet'
  return {
    initialValues: { transform: [{ translateY: windowHeight }] },
    animations: { transform: [{ translateY: withTiming(0, { duration: 250 }) }] },
  }
}
