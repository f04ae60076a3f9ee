import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { ConstructionStatusMap, isConstructionCode } from '@/utils/codes/construction'

/** Whether a station or a system runs already. */
export function ConstructionState({ code }: { code: unknown }) {
  if (!isConstructionCode(code)) return null
  const { name, color, background } = ConstructionStatusMap[code]
  return <Text style={[styles.chip, { color, backgroundColor: background }]}>{name}</Text>
}

const styles = StyleSheet.create({
  chip: {
    flexShrink: 0,
    paddingHorizontal: 8,
    fontSize: 12,
    lineHeight: 22,
    fontWeight: 'bold',
    borderRadius: 2,
    overflow: 'hidden',
  },
})
