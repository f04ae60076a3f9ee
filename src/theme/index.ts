import { StyleSheet } from 'react-native'
import { FIGURE_FONT } from './atomic'

export { Atomic, FIGURE_FONT, iosFont } from './atomic'
export { Colors } from './colors'
export { Dimension } from './dimension'
export { columnOf, scaleFont, widthRate } from './scale'
export { token } from './token'
export { toTheRight } from './toTheRight'
export { touchRoom } from './touchRoom'

const CommonStyles = StyleSheet.create({
  fontSizeSm: { fontSize: 20 },
  fontSizeMd: { fontSize: 30 },
  txtWhite: { color: 'white' },
  flexCenter: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  container: { flex: 1 },
  code: { backgroundColor: 'white', borderRadius: 8, marginVertical: 8, padding: 16 },
  dinBoldFont: { fontFamily: FIGURE_FONT },
})

export default CommonStyles
