import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import gridToday from '@/assets/img/revenue/grid-today.png'
import selfUseRateToday from '@/assets/img/revenue/use-self-rate-today.png'
import selfUseToday from '@/assets/img/revenue/use-self-today.png'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { useConvert } from '@/hooks/useConvert'
import type { ProfitDetail } from '@/services/endpoints/profit.records'
import { Colors } from '@/theme/index'
import type { UnitValue } from '@/utils/convert'
import { useWorkspace } from '@/workspace/useWorkspace'

interface Props {
  detail?: ProfitDetail
  style?: StyleProp<ViewStyle>
}

/** Where the energy of a day went. */
export function TodayStat({ detail = {}, style }: Props) {
  const { words } = useWorkspace()
  const { generateConvertKV, valueFixedConvert } = useConvert()
  return (
    <View style={[styles.row, style]}>
      <Stat
        icon={selfUseRateToday}
        title={words.selfUseRate}
        figure={{ value: valueFixedConvert(detail.selfUseRate) ?? '', unit: '%' }}
      />
      <Stat icon={selfUseToday} title={words.selfUseEnergy} figure={generateConvertKV(detail.selfUseE)} />
      <Stat icon={gridToday} title="上网电量" figure={generateConvertKV(detail.gridE)} />
    </View>
  )
}

const Stat = ({ icon, title, figure }: { icon: ImageSourcePropType; title: string; figure: UnitValue }) => (
  <View style={styles.column}>
    <StatTitle icon={icon} title={title} />
    <StatValue {...figure} />
  </View>
)

export const StatTitle = ({ icon, title }: { icon: ImageSourcePropType; title: string }) => (
  <View style={styles.title}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.name}>{title}</Text>
  </View>
)

export const StatValue = ({ value, unit }: Partial<UnitValue>) => (
  <Text style={styles.unit}>
    <TextNumber style={styles.value}>{value}</TextNumber> {unit}
  </Text>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  column: { flexShrink: 1, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 20, height: 20 },
  name: { flexShrink: 1, fontSize: 12, lineHeight: 20, color: Colors.txtDark },
  value: { fontSize: 16, fontWeight: 'bold', color: Colors.txtDark },
  unit: { fontSize: 12, color: Colors.txtLight },
})
