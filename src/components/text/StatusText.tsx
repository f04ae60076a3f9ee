import { type ColorValue, StyleSheet, TouchableOpacity } from 'react-native'
import { GROUP_INVERTER_STATUS_TEXT_MAP } from '@/utils/codes/status/index'
import { MISSING } from '@/utils/number'
import { Text } from './Text'
import { TextNumber } from './TextNumber'

interface Props {
  /** The key under which the devices in this status are counted. */
  name: string
  /** A text for a count that is not known. */
  num?: number | string
  color?: ColorValue
  /** The place in a row of four. */
  index?: number
  disabled?: boolean
  onCheck?: (name: string) => void
}

/** How many devices are in one status. */
export function StatusText({ name, num, color, index, disabled, onCheck }: Props) {
  return (
    <TouchableOpacity
      role={onCheck && 'button'}
      disabled={disabled || !onCheck}
      onPress={() => onCheck?.(name)}
      style={[styles.cell, index === 3 && styles.last]}
    >
      <TextNumber style={[styles.count, { color }]}>{num || 0}</TextNumber>
      <Text style={[styles.name, { color }]}>{GROUP_INVERTER_STATUS_TEXT_MAP[name] ?? MISSING}</Text>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  cell: { flex: 1, height: 47, marginRight: 10, alignItems: 'center', justifyContent: 'center' },
  last: { marginRight: 0 },
  count: { fontSize: 22, lineHeight: 26 },
  name: { marginTop: 4, fontSize: 12, lineHeight: 17 },
})
