import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import leaf from '@/assets/img/bank/co2.png'
import { homeCardStyles } from '@/components/home/homeCardStyles'
import { Text } from '@/components/text/Text'
import { useConvert } from '@/hooks/useConvert'
import type { BankCount, BankEnergy } from '@/services/endpoints/bank.records'
import { Colors } from '@/theme'
import { type Figure, valueFixedConvert } from '@/utils/convert'
import { Amount, count } from './Amount'

type Props = Pick<BankCount, 'financeTotal' | 'projectNum'> & BankEnergy

/** How much the bank has lent, and what its money does. */
export function BankCreditCard({ financeTotal, projectNum, carbonDioxide, powerCapacity, totalElectricity }: Props) {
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
          <Amount figure={count(projectNum, '家')} size={28} />
        </View>
      </View>
      <View style={styles.line} />
      <View style={styles.row}>
        <Effect figure={weightConvert(valueFixedConvert(carbonDioxide))} caption="CO₂减排量" icon={leaf} />
        <Effect figure={powerConvert(powerCapacity)} caption="并网总容量" />
        <Effect figure={generateConvert(totalElectricity)} caption="累计发电" />
      </View>
    </View>
  )
}

interface EffectProps {
  figure: Figure
  caption: string
  icon?: ImageSourcePropType
}

function Effect({ figure, caption, icon }: EffectProps) {
  return (
    <View style={styles.effect}>
      <Amount figure={figure} />
      <View style={styles.captionLine}>
        {icon && <Image source={icon} style={styles.icon} />}
        <Text style={styles.caption}>{caption}</Text>
      </View>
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
  icon: { width: 14, height: 14, marginRight: 2 },
  caption: { fontSize: 12, lineHeight: 17, color: Colors.txtDesc },
})
