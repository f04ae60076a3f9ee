import { Image, StyleSheet, TouchableOpacity } from 'react-native'
import arrowRight from '@/assets/img/common/arrow_right.png'
import bill from '@/assets/img/station-profit/bill.png'
import { Text } from '@/components/text/Text'
import { type BillSource, useOpenBill } from '@/hooks/useOpenBill'
import { Colors } from '@/theme'

interface Props<Data> extends BillSource<Data> {
  text: string
}

/** Leads to what was to pay for last month. */
export const BillLink = <Data,>({ text, ...source }: Props<Data>) => (
  <TouchableOpacity role="link" onPress={useOpenBill(source)} style={styles.row}>
    <Image source={bill} fadeDuration={0} />
    <Text style={styles.text}>{text}</Text>
    <Image source={arrowRight} fadeDuration={0} />
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 16,
    paddingLeft: 16,
    paddingRight: 12,
    borderRadius: 8,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 6px rgba(96, 164, 255, 0.05)',
  },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
})
