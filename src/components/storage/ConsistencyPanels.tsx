import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'

export interface Consistency {
  /** Whether the cells agree. */
  isGood: boolean
  verdict?: string
  /** How far they are apart: mV or ℃. */
  spread?: string | number | null
}

interface Props {
  voltage: Consistency
  temperature: Consistency
}

/** How well the cells of a battery cluster agree in voltage and temperature. */
export const ConsistencyPanels = ({ voltage, temperature }: Props) => (
  <View style={styles.row}>
    <Panel title="电芯电压一致性" spreadTitle="电芯电压极差(mV)" {...voltage} />
    <Panel title="电芯温度一致性" spreadTitle="电芯温度极差(℃)" {...temperature} />
  </View>
)

interface PanelProps extends Consistency {
  title: string
  spreadTitle: string
}

function Panel({ title, spreadTitle, isGood, verdict, spread }: PanelProps) {
  const color = isGood ? Colors.green : '#FF9B2A'
  return (
    <View style={styles.panel}>
      <Text style={styles.title}>{title}</Text>
      <Text style={[styles.verdict, { color }]}>{verdict ?? MISSING}</Text>
      <Text style={styles.title}>{spreadTitle}</Text>
      <TextNumber style={[styles.spread, { color }]}>{spread ?? MISSING}</TextNumber>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  panel: {
    flex: 1,
    paddingHorizontal: 16,
    paddingVertical: 20,
    borderWidth: 0.5,
    borderColor: '#F2F2F2',
    borderRadius: 4,
    backgroundColor: '#FBFBFB',
  },
  title: { fontSize: 13, lineHeight: 18, color: 'rgba(25,28,38,0.6)' },
  verdict: { marginTop: 8, marginBottom: 20, fontSize: 14, lineHeight: 20, fontWeight: 'bold' },
  spread: { marginTop: 8, fontSize: 20, lineHeight: 24 },
})
