import { StyleSheet } from 'react-native'
import { Colors } from '@/theme/index'

/** What the cards of both kinds of messages share. */
export const cardStyles = StyleSheet.create({
  card: { marginTop: 16, marginHorizontal: 16, padding: 16, borderRadius: 8, backgroundColor: Colors.white },
  heading: { flexDirection: 'row', alignItems: 'flex-start' },
  icon: { width: 24, height: 24, marginRight: 8 },
  title: { flex: 1, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.txtDark },
})
