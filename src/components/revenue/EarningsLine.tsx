import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { Colors } from '@/theme/index'

interface Props {
  /** Before the amount. */
  sign?: string
  amount: string
  unit?: string
  /** Beside it: the energy that brought it. */
  energy: string
}

/** Heads a card of earnings. */
export const EarningsLine = ({ sign, amount, unit, energy }: Props) => (
  <View style={styles.line}>
    <Text style={styles.text}>
      {sign}
      <TextNumberToast style={styles.amount}>{amount}</TextNumberToast> {unit}
    </Text>
    <Text style={styles.text}>{energy}</Text>
  </View>
)

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 15 },
  text: { fontSize: 12, color: Colors.txtLight },
  amount: { fontSize: 30, color: Colors.txtDark },
})
