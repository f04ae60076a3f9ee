import { StyleSheet } from 'react-native'
import { StatusTag } from '@/components/text/StatusTag'
import { getMessageLevel, getMessageLevelColor } from './levels'

/** How grave a message is; nothing where it has no level. */
export function MessageLevelTag({ level }: { level?: number | null }) {
  if (level === undefined || level === null) return null
  return (
    <StatusTag
      text={getMessageLevel(String(level))}
      {...getMessageLevelColor(String(level))}
      borderColor="transparent"
      containStyle={styles.tag}
    />
  )
}

const styles = StyleSheet.create({ tag: { height: 20, marginLeft: 8, paddingVertical: 0 } })
