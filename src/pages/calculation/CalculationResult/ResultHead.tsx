import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import calculator from '@/assets/img/calculation/calculator.png'
import arrowRight from '@/assets/img/common/arrow_right.png'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { TextToast } from '@/components/text/TextToast'
import { useConvert } from '@/hooks/useConvert'
import { useNavigate } from '@/hooks/useNavigate'
import type { PvCalculationResult } from '@/services/endpoints/calculation.records'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'
import { twoDecimals } from './resultFigures'

/** Which project was calculated, and what it comes to. Its name leads to what was asked. */
export function ResultHead({ projectName, ...result }: PvCalculationResult) {
  const { powerConvert } = useConvert()
  const navigate = useNavigate()
  const [capacity, capacityUnit] = powerConvert(result.powerCapacity)
  return (
    <View style={styles.head}>
      <TouchableOpacity
        role="link"
        disabled={!projectName}
        onPress={() => navigate('PvCalculationProjectInfo', { name: projectName })}
        style={styles.project}
      >
        <TextToast numberOfLines={1} style={styles.name}>
          {projectName || MISSING}
        </TextToast>
        <Image source={arrowRight} fadeDuration={0} />
      </TouchableOpacity>
      <View style={styles.figures}>
        <HeadFigure label="装机容量" value={capacity} unit={capacityUnit} />
        <HeadFigure label="投资收益率" value={twoDecimals(result.investmentReturnRatio)} unit="%" />
        <HeadFigure label="静态回收期" value={twoDecimals(result.staticInvestmentPeriod)} unit="年" />
      </View>
      <Image source={calculator} fadeDuration={0} style={styles.picture} />
    </View>
  )
}

interface FigureProps {
  label: string
  value: string
  unit: string
}

const HeadFigure = ({ label, value, unit }: FigureProps) => (
  <View>
    <View style={styles.figure}>
      <TextNumberToast style={styles.value}>{value}</TextNumberToast>
      <Text style={styles.unit}>{unit}</Text>
    </View>
    <Text style={styles.label}>{label}</Text>
  </View>
)

const styles = StyleSheet.create({
  head: { gap: 16, marginBottom: 20 },
  project: { flexDirection: 'row', alignItems: 'center', gap: 4, marginRight: 76 },
  name: { flexShrink: 1, fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: Colors.txtDark },
  figures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 8, marginRight: 68 },
  figure: { flexDirection: 'row', alignItems: 'baseline', gap: 2 },
  value: { fontSize: 22, lineHeight: 28, color: Colors.txtDark },
  unit: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  label: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  picture: { position: 'absolute', top: 12, right: 0 },
})
