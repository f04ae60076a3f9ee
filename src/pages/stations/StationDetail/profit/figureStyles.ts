import { StyleSheet } from 'react-native'
import { Colors } from '@/theme'

/** Of the figures in the cards of this tab. */
export const figureStyles = StyleSheet.create({
  headline: { fontSize: 24, lineHeight: 30, fontWeight: 'bold', color: Colors.txtDark },
  value: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  unit: { fontSize: 12, color: Colors.txtLight },
  name: { fontSize: 12, lineHeight: 16, color: Colors.txtLight },
})
