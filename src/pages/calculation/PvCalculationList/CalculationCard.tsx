import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import picture from '@/assets/img/calculation/project.png'
import { Text } from '@/components/text/Text'
import { TextToast } from '@/components/text/TextToast'
import type { PvCalculationListRow } from '@/services/endpoints/calculation.records'
import { Colors } from '@/theme'
import { unitConvertActivePower } from '@/utils/convert'
import { MISSING, withDecimals } from '@/utils/number'

/** A figure that is null counts 0. */
const figure = (value: unknown) => withDecimals(Number(value))

interface Props extends PvCalculationListRow {
  onPress: () => void
}

/** What a roof would bring, in short. */
export function CalculationCard({
  projectName,
  powerCapacity,
  investmentReturnRatio,
  staticInvestmentPeriod,
  onPress,
}: Props) {
  const capacity = unitConvertActivePower(powerCapacity)
  return (
    <TouchableOpacity role="link" onPress={onPress} style={styles.card}>
      <View style={styles.heading}>
        <Image source={picture} fadeDuration={0} />
        <Text numberOfLines={2} style={styles.name}>
          {projectName || MISSING}
        </Text>
      </View>
      <View style={styles.facts}>
        <Fact label="装机容量：" value={`${capacity.value}${capacity.unit}`} />
        <Fact label="投资收益率：" value={`${figure(investmentReturnRatio)}%`} />
      </View>
      <View style={styles.facts}>
        <Fact label="静态回收期：" value={`${figure(staticInvestmentPeriod)}年`} />
      </View>
    </TouchableOpacity>
  )
}

const Fact = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <TextToast style={styles.value}>{value}</TextToast>
  </View>
)

const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginBottom: 16,
    paddingTop: 18,
    paddingBottom: 16,
    paddingLeft: 12,
    paddingRight: 16,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  heading: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, marginBottom: 4 },
  name: { flex: 1, minWidth: 0, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: Colors.txtDark },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8, marginLeft: 28 },
  fact: { flexDirection: 'row' },
  label: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  value: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
})
