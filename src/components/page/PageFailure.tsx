import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

interface Props {
  /** For a page whose title and status bar are white. */
  dark?: boolean
  onRetry: () => void
}

/** Stands in place of a page that cannot be drawn. */
export const PageFailure = ({ dark, onRetry }: Props) => (
  <View style={[styles.page, dark && styles.dark]}>
    <Text style={styles.message}>页面打开失败，请检查网络后重试</Text>
    <Pressable accessibilityRole="button" style={styles.retry} onPress={onRetry}>
      <Text style={styles.retryText}>重试</Text>
    </Pressable>
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, backgroundColor: Colors.bgLight },
  dark: { backgroundColor: Colors.txtDark },
  message: { fontSize: 14, color: Colors.txtDesc },
  retry: { paddingHorizontal: 28, paddingVertical: 10, borderRadius: 20, backgroundColor: Colors.blue },
  retryText: { fontSize: 14, color: Colors.white },
})
