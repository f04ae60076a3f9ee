import { StyleSheet } from 'react-native'
import { Colors } from '@/theme'

const cell = {
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: 6,
  paddingVertical: 6,
  borderRightWidth: StyleSheet.hairlineWidth,
  borderBottomWidth: StyleSheet.hairlineWidth,
  borderColor: Colors.borderLight,
} as const

/** The tables of a statement. */
export const tableStyles = StyleSheet.create({
  table: { marginBottom: 16, borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.white },
  label: { ...cell, backgroundColor: Colors.detailBgc },
  labelText: { fontSize: 12, lineHeight: 18, color: Colors.txtLight, textAlign: 'center' },
  cell,
  figure: { fontSize: 14, lineHeight: 20, color: Colors.txtDark, textAlign: 'center' },
})
