import { StyleSheet } from 'react-native'
import { Colors } from '@/theme'

/** The look that the three cards of a station share. */
export const cardStyles = StyleSheet.create({
  card: {
    padding: 16,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.white,
    boxShadow: '0 2px 8px rgba(96, 164, 255, 0.08)',
  },
  /** One of two beside each other. */
  half: { flex: 1, minHeight: 205 },
  /** What stands over the divider of such a card, so that both dividers are in line. */
  upper: { height: 56, justifyContent: 'flex-end' },
  title: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 20, color: Colors.txtLight },
  divider: { height: 1, marginVertical: 14, backgroundColor: Colors.bgDark },
})
