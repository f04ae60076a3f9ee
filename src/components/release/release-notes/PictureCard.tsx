import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Colors } from '@/theme/index'

/** The white card of a window that begins with a picture. */
export function PictureCard({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <View style={[styles.card, style]}>
      <View style={styles.ground} />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: 12, overflow: 'hidden' },
  // Rounder than the card above, or white would shine through along the corners of the picture.
  ground: {
    ...StyleSheet.absoluteFill,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
  },
})
