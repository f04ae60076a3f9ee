import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'

/** What users are to notice in a suggestion. */
const PHRASES = /(尝试重启机器|联系售后服务)/

/** A suggestion with these phrases set off. */
export function highlighted(text?: string | null) {
  const parts = String(text ?? '').split(PHRASES)
  if (parts.length === 1) return text
  return parts.map((part, index) =>
    // Every second part is a phrase.
    index % 2 ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text keep their places
      <Text key={index} style={styles.phrase}>
        {part}
      </Text>
    ) : (
      part
    ),
  )
}

const styles = StyleSheet.create({ phrase: { fontWeight: '600', color: Colors.txtDark } })
