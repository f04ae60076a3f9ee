import { StyleSheet } from 'react-native'
import { isBrowser } from '@/platform/system'
import { Colors } from './colors'
import { Dimension } from './dimension'

const thinLine = '#F2F2F280'

/** The face of all figures. */
export const FIGURE_FONT = 'DINAlternate-Bold'

/** A face of iOS. Android writes in its own instead, a browser would in one with serifs. */
export const iosFont = (face: string) => (isBrowser ? 'System' : face)

export const Atomic = StyleSheet.create({
  flexRow: { flexDirection: 'row', alignItems: 'center' },
  flexCol: { flexDirection: 'column', justifyContent: 'center' },
  flexCenter: { justifyContent: 'center', alignItems: 'center' },
  borderTop: { borderTopWidth: 0.5, borderTopColor: thinLine },
  borderBottom: { borderBottomWidth: 0.5, borderBottomColor: thinLine },
  borderLeft: { borderLeftWidth: 0.5, borderLeftColor: thinLine },
  borderRight: { borderRightWidth: 0.5, borderRightColor: thinLine },
  inset: { top: 0, left: 0, right: 0, bottom: 0 },
  fontColor: { color: Colors.txtDark },
  fontWeightBold: { fontWeight: Dimension.fontWeightMedium },
  fontFamilyDIN: { fontFamily: FIGURE_FONT },
})
