import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import best from '@/assets/img/power-use/best.png'
import { CustomTooltip } from '@/components/dialog/CustomTooltip'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { Colors } from '@/theme/index'
import { unitConvertIncome, unitConvertPower } from '@/utils/convert'
import type { UnitValue } from '@/utils/convert/ladder'
import { MISSING, s2n } from '@/utils/number'

interface Props {
  img: ImageSourcePropType
  title: string
  /** What is billed. */
  subtitle: string
  /** 元 */
  value?: number | null
  /** W */
  capacity?: number | string | null
  /** 元; only the cheapest way has it. */
  save?: number
}

/** Long enough to be read: it goes with a tap. */
const UNTIL_TAPPED = 3_600_000

/** One way to pay for being connected. */
export function FeeStrategyCard({ img, title, subtitle, value, capacity, save }: Props) {
  const isBest = save !== undefined
  const saving = unitConvertIncome(save)
  const power = s2n(capacity)
  return (
    <View style={[styles.row, isBest && styles.best]}>
      <View style={styles.title}>
        <Image source={img} style={styles.icon} />
        <Text style={styles.name}>{title}</Text>
      </View>
      <Figure label="基本电费估算" figure={unitConvertIncome(s2n(value))} />
      <Figure
        label={subtitle}
        figure={power === undefined ? { value: MISSING, unit: 'kW' } : unitConvertPower(power)}
      />
      {isBest && (
        <View style={styles.mark}>
          <CustomTooltip
            duration={UNTIL_TAPPED}
            title={`当月基本电费最优计费策略为${title}，可节省${saving.value}${saving.unit}`}
            renderNode={<Image source={best} aria-label="最优计费策略" />}
          />
        </View>
      )}
    </View>
  )
}

const Figure = ({ label, figure }: { label: string; figure: UnitValue }) => (
  <View style={styles.figure}>
    <Text numberOfLines={1} style={styles.unit}>
      <TextNumber style={styles.value}>{figure.value}</TextNumber> {figure.unit}
    </Text>
    <Text numberOfLines={1} style={styles.label}>
      {label}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 60,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: '#FBFBFB',
  },
  best: { backgroundColor: '#FEC1581C' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 16, height: 16 },
  name: { fontSize: 14, fontWeight: 'bold', color: Colors.txtDark },
  figure: { flex: 1, gap: 2 },
  value: { fontSize: 18, fontWeight: 'bold', color: Colors.txtDark },
  unit: { fontSize: 10, color: Colors.txtDark },
  label: { fontSize: 12, color: Colors.txtLight },
  mark: { position: 'absolute', top: -20, right: -14 },
})
