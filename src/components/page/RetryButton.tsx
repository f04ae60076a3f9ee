import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'

interface Props {
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/** Stands where something could not be loaded. */
export function RetryButton({ onPress, style }: Props) {
  return (
    <TouchableOpacity role="button" onPress={onPress} style={[styles.button, style]}>
      <Text style={styles.text}>加载失败，点击重试</Text>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  button: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 17,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 12px rgba(12, 62, 128, 0.18)',
  },
  text: { fontSize: 12, lineHeight: 18, color: Colors.blue },
})
