import { StyleSheet, TouchableOpacity } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import type { Cycle } from './cycle'

interface Props {
  cycle?: Cycle
  onPress: () => void
}

/** Lets the user edit the topology until it is committed. */
export function EditSwitch({ cycle, onPress }: Props) {
  if (cycle?.currStep !== 1 || cycle.finishFlag || cycle.latestStatus === 0) return null
  return (
    <TouchableOpacity role="button" hitSlop={12} onPress={onPress}>
      <Text style={styles.text}>{cycle.write ? '取消' : '编辑'}</Text>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({ text: { fontSize: 14, color: Colors.blue } })
