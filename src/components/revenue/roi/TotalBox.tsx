import { StyleSheet, View } from 'react-native'
import { HelpModal } from '@/components/dialog/HelpModal'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { Colors } from '@/theme/index'
import type { Figure } from '@/utils/convert'
import type { Look } from './looks'

interface Props {
  label: string
  help?: string
  figure: Figure
  look: Look
}

/** One of two large figures that stand beside each other. */
export const TotalBox = ({ label, help, figure: [value, unit], look }: Props) => (
  <View style={[styles.box, { backgroundColor: look.panel, borderColor: look.border }]}>
    <Text numberOfLines={1} style={styles.text}>
      <TextNumber style={styles.value}>{value}</TextNumber> {unit}
    </Text>
    <View style={styles.label}>
      <Text style={styles.text}>{label}</Text>
      {help && <HelpModal help={help} />}
    </View>
  </View>
)

const styles = StyleSheet.create({
  box: { flex: 1, height: 64, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 4 },
  label: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 12, color: Colors.txtLight },
  value: { fontSize: 20, color: Colors.txtDark },
})
