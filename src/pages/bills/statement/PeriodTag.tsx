import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

/** The days for which a bill or a statement is. */
export const PeriodTag = ({ text }: { text: string }) => <Text style={styles.tag}>{text}</Text>

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    marginTop: 8,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
    fontSize: 12,
    lineHeight: 18,
    color: Colors.blue,
    backgroundColor: 'rgba(10, 117, 238, 0.08)',
    overflow: 'hidden',
  },
})
