import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

/** Stands in place of a page that cannot be drawn. */
export const PageFailure = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.page}>
    <Text style={styles.message}>页面打开失败，请检查网络后重试</Text>
    <Pressable accessibilityRole="button" style={styles.retry} onPress={onRetry}>
      <Text style={styles.retryText}>重试</Text>
    </Pressable>
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, backgroundColor: Colors.bgLight },
  message: { fontSize: 14, color: Colors.txtDesc },
  retry: { paddingHorizontal: 28, paddingVertical: 10, borderRadius: 20, backgroundColor: Colors.blue },
  retryText: { fontSize: 14, color: Colors.white },
})
