import { StyleSheet, View } from 'react-native'
import { AdjustText } from '@/components/text/AdjustText'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import type { Guarantee } from '@/services/endpoints/guarantee.records'
import { Colors } from '@/theme'
import { getNumber } from '@/utils/number'
import { energyPair } from './progress'

/** How much of the guaranteed period is over, in days and in energy. */
export function PeriodProgressCells({ guarantee }: { guarantee: Guarantee }) {
  const { periodElapsedDays, periodTotalDays, periodActualE, periodGuaranteeE } = guarantee
  const { actual, guaranteed, unit } = energyPair(periodActualE, periodGuaranteeE, 1e4)
  return (
    <View style={styles.cells}>
      <Cell some={getNumber(periodElapsedDays)} all={getNumber(periodTotalDays)} caption="当前周期时间(天)" />
      <Cell some={actual} all={guaranteed} caption={`当前周期发电量(${unit})`} />
    </View>
  )
}

interface CellProps {
  some: unknown
  all: unknown
  caption: string
}

const Cell = ({ some, all, caption }: CellProps) => (
  <View style={styles.cell}>
    <View style={styles.figures}>
      <TextNumberToast style={styles.some}>{String(some)}</TextNumberToast>
      <TextNumberToast style={styles.all}>{`/${all}`}</TextNumberToast>
    </View>
    <AdjustText initFontSize={12} style={styles.caption}>
      {caption}
    </AdjustText>
  </View>
)

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', gap: 8 },
  cell: {
    flex: 1,
    gap: 4,
    padding: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderLight,
    borderRadius: 4,
    backgroundColor: Colors.bgLight,
  },
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  some: { fontSize: 20, lineHeight: 26, color: Colors.txtDark },
  all: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  caption: { lineHeight: 18, color: Colors.txtDesc },
})
