import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { useConvert } from '@/hooks/useConvert'
import { Colors } from '@/theme/index'
import type { Look } from './looks'

interface Props {
  /** 元 */
  profit?: number | null
  /** 元 */
  investment?: number | null
  look: Look
}

/** All that a station has earned beside all that it has cost. */
export function TotalRoi({ profit, investment, look }: Props) {
  return (
    <View style={styles.row}>
      <Total label="总收益" amount={profit} look={look} />
      <Total label="总成本" amount={investment} look={look} />
    </View>
  )
}

function Total({ label, amount, look }: { label: string; amount?: number | null; look: Look }) {
  const [value, unit] = useConvert().cnyConvert(amount)
  return (
    <View style={[styles.box, { backgroundColor: look.panel, borderColor: look.border }]}>
      <Text numberOfLines={1} style={styles.text}>
        <TextNumber style={styles.value}>{value}</TextNumber> {unit}
      </Text>
      <Text style={styles.text}>{label}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginBottom: 24 },
  box: { flex: 1, height: 64, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 4 },
  text: { fontSize: 12, color: Colors.txtLight },
  value: { fontSize: 20, color: Colors.txtDark },
})
