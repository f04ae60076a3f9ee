import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

export const stages = [
  { list: 'beforeList', name: '前' },
  { list: 'afterList', name: '后' },
] as const

/** Before or after which work pictures were taken, written downwards beside them. */
export const StageBadge = ({ label }: { label: string }) => (
  <View style={styles.badge}>
    <Text style={styles.text}>{label}</Text>
  </View>
)

const styles = StyleSheet.create({
  badge: {
    width: 17,
    height: 60,
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: 'rgba(0, 118, 247, 0.1)',
  },
  text: { fontSize: 12, lineHeight: 15, textAlign: 'center', color: Colors.blue },
})
