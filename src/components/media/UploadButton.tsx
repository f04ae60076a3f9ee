import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'

interface Props {
  label: string
  onPress: () => void
  /** The owner's own face of the button. */
  face?: ReactNode
}

export function UploadButton({ label, onPress, face }: Props) {
  return (
    <View style={[styles.row, !face && styles.whole]}>
      <Pressable role="button" aria-label={label} style={!face && styles.wide} onPress={onPress}>
        {face ?? (
          <View style={styles.button}>
            <Text style={styles.label}>{label}</Text>
          </View>
        )}
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  whole: { width: '100%' },
  wide: { flex: 1 },
  button: {
    height: 50,
    marginBottom: 10,
    borderRadius: 2,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: Colors.primary,
  },
  label: { color: Colors.txtWhite },
})
