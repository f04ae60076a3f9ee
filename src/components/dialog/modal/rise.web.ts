import { SlideInDown } from 'react-native-reanimated'

/** A sheet comes up from the lower edge while its window fades in. */
export const rise = SlideInDown.duration(250)
