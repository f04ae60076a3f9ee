import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import leaf from '@/assets/img/bank/co2.png'
import { Text } from '@/components/Text'
import { useConvert } from '@/hooks/useConvert'
import { homeCardStyles } from '@/pages/home/homeCardStyles'
import type { BankCount, BankEnergy } from '@/services/endpoints/bank.records'
import { Colors } from '@/theme'
import { type Figure, valueFixedConvert } from '@/utils/convert'
import { Amount } from './Amount'

type Props = Pick<BankCount, 'financeTotal' | 'projectNum'> & BankEnergy

/** How much the bank has lent, and what its money does. */
export function BankCreditCard({
  financeTotal = 0,
  projectNum = 0,
  carbonDioxide = 0,
  powerCapacity = 0,
  totalElectricity = 0,
}: Props) {
  const { cnyConvert, weightConvert, powerConvert, generateConvert } = useConvert()
  return (
    <View style={homeCardStyles.card}>
      <View style={styles.row}>
        <View style={styles.total}>
          <Text style={styles.label}>金融授信总额</Text>
          <Amount figure={cnyConvert(financeTotal)} size={28} color={Colors.blue} />
        </View>
        <View style={styles.divider} />
        <View style={styles.companies}>
          <Text style={styles.label}>授信企业数</Text>
          <Amount figure={[String(projectNum), '家']} size={28} />
        </View>
      </View>
      <View style={styles.line} />
      <View style={styles.row}>
        <Effect figure={weightConvert(valueFixedConvert(carbonDioxide))}>
          <Image source={leaf} style={styles.leaf} />
          <Text style={styles.caption}>CO</Text>
          <Text style={styles.two}>2</Text>
          <Text style={styles.caption}>减排量</Text>
        </Effect>
        <Effect figure={powerConvert(powerCapacity)}>
          <Text style={styles.caption}>并网总容量</Text>
        </Effect>
        <Effect figure={generateConvert(totalElectricity)}>
          <Text style={styles.caption}>累计发电</Text>
        </Effect>
      </View>
    </View>
  )
}

/** A figure over its caption. */
function Effect({ figure, children }: { figure: Figure; children: ReactNode }) {
  return (
    <View style={styles.effect}>
      <Amount figure={figure} />
      <View style={styles.captionLine}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  total: { flex: 3, gap: 4 },
  companies: { flex: 2, gap: 4 },
  label: { fontSize: 13, lineHeight: 18, color: Colors.txtLight },
  divider: { width: 1, height: 32, marginHorizontal: 16, backgroundColor: Colors.borderLight },
  line: { height: 1, marginVertical: 16, backgroundColor: Colors.borderLight },
  effect: { flexGrow: 1, alignItems: 'center', gap: 4 },
  captionLine: { flexDirection: 'row', alignItems: 'center' },
  leaf: { width: 14, height: 14, marginRight: 2 },
  caption: { fontSize: 12, lineHeight: 17, color: Colors.txtDesc },
  two: { marginTop: 6, fontSize: 8, lineHeight: 10, color: Colors.txtDesc },
})
