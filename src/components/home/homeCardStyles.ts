import { StyleSheet } from 'react-native'
import { Colors, FIGURE_FONT } from '@/theme/index'

/** The look that the cards of all homes share. */
export const homeCardStyles = StyleSheet.create({
  /** Around all cards of a home. */
  column: { gap: 16, marginHorizontal: 16 },
  /** Behind a card that fades, so that nothing shines through it. */
  backing: { borderRadius: 12, backgroundColor: Colors.white },
  card: {
    padding: 16,
    borderRadius: 12,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 8px rgba(96, 164, 255, 0.08)',
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 22 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  more: { flexDirection: 'row', alignItems: 'center' },
  moreText: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  // The picture has room around its arrow.
  arrow: { width: 16, height: 16, marginLeft: 2, marginRight: -4 },
  figure: { fontFamily: FIGURE_FONT },
  error: { color: '#FF4F45' },
})
