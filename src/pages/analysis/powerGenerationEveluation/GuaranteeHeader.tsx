import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { Colors } from '@/theme'
import { getNumber } from '@/utils/number'
import type { GuaranteeLook } from './looks'

interface Props {
  look: GuaranteeLook
  /** How many have fallen behind. */
  behind?: number
  /** Of the month. */
  elapsedDays: unknown
  totalDays: unknown
}

export const GuaranteeHeader = ({ look, behind, elapsedDays, totalDays }: Props) => (
  <View style={[styles.band, look.whiteHeader && styles.white]}>
    <View style={styles.part}>
      <Text style={styles.text}>{look.behind}</Text>
      <TextNumber style={styles.figure}>{String(getNumber(behind))}</TextNumber>
      <Text style={styles.text}>座</Text>
    </View>
    <View style={styles.part}>
      <Text style={styles.text}>当月已过:</Text>
      <TextNumber style={styles.figure}>{String(getNumber(elapsedDays))}</TextNumber>
      <TextNumber style={styles.total}>{`/${getNumber(totalDays)}`}</TextNumber>
      <Text style={styles.text}>天</Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  white: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.borderLight,
    backgroundColor: Colors.white,
  },
  part: { flexDirection: 'row', alignItems: 'baseline' },
  text: { fontSize: 12, lineHeight: 28, color: Colors.txtLight },
  figure: { marginHorizontal: 4, fontSize: 20, lineHeight: 28, color: Colors.txtDark },
  total: { marginRight: 4, fontSize: 12, lineHeight: 28, color: Colors.txtDark },
})
