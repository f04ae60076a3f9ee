import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import carbon from '@/assets/img/revenue/carbon-total.png'
import grid from '@/assets/img/revenue/grid-income-total.png'
import selfUse from '@/assets/img/revenue/use-self-total.png'
import { CardSplit } from '@/components/basic/CardSplit'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { useConvert } from '@/hooks/useConvert'
import type { ProfitDetail } from '@/services/endpoints/profit.records'
import { Colors } from '@/theme/index'
import type { Figure } from '@/utils/convert'
import { useWorkspace } from '@/workspace/useWorkspace'

/** How the earnings of a station come about. */
export function TotalStat({ detail = {} }: { detail?: ProfitDetail }) {
  const { words } = useWorkspace()
  const { cnyConvert, generateConvert, weightConvert } = useConvert()
  return (
    <View style={styles.box}>
      <Formula
        icon={selfUse}
        title={words.selfUseProfit}
        quantity={generateConvert(detail.selfUseE)}
        price="分时电价"
        amount={cnyConvert(detail.selfUseProfit)}
      />
      <Formula
        icon={grid}
        title="上网收益"
        quantity={generateConvert(detail.gridE)}
        price="上网电价"
        amount={cnyConvert(detail.gridProfit)}
      />
      <CardSplit />
      <Formula
        icon={carbon}
        title="减排收益"
        quantity={weightConvert(detail.carbonEmissionWeight)}
        price="碳排放权交易价"
        amount={cnyConvert(detail.carbonEmissionProfit)}
        note="(以碳排放权52.78元/吨换算)"
      />
    </View>
  )
}

interface FormulaProps {
  icon: ImageSourcePropType
  title: string
  quantity: Figure
  price: string
  amount: Figure
  note?: string
}

function Formula({ icon, title, quantity, price, amount: [value, unit], note }: FormulaProps) {
  return (
    <View style={styles.row}>
      <Image source={icon} style={styles.icon} />
      <View style={styles.texts}>
        <Text style={styles.formula}>
          <Text style={styles.title}>{title}</Text> = {quantity.join('')} × {price}
        </Text>
        <Text style={styles.formula}>
          <TextNumber style={styles.amount}>{value}</TextNumber> {unit}
        </Text>
        {note && <Text style={styles.note}>{note}</Text>}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { gap: 12, padding: 16, borderRadius: 4, overflow: 'hidden', backgroundColor: Colors.detailBgc },
  row: { flexDirection: 'row', gap: 8 },
  icon: { width: 20, height: 20 },
  texts: { flex: 1, gap: 4 },
  formula: { fontSize: 12, lineHeight: 20, color: Colors.txtLight },
  title: { fontSize: 12, color: Colors.txtDark },
  amount: { fontSize: 20, lineHeight: 24, color: Colors.txtDark },
  note: { fontSize: 12, lineHeight: 16, color: Colors.txtDesc },
})
