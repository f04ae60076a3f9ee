import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Divider } from '@/components/basic/Divider'
import { ExpandableCard } from '@/components/basic/ExpandableCard'
import { HelpModal } from '@/components/dialog/HelpModal'
import { Text } from '@/components/text/Text'
import { UnifiedIndicatorsValue } from '@/components/text/UnifiedIndicatorsValue'
import type { MetricValue } from '@/services/endpoints/metric'
import { Colors } from '@/theme'
import type { UnitValue } from '@/utils/convert'
import { figureStyles } from './figureStyles'

interface Figure {
  label: string
  metric?: MetricValue
  convert: (value?: number) => UnitValue
}

interface Headline extends Figure {
  icon: ImageSourcePropType
  help: string
  /** What the figure is counted for, such as "/kWh". */
  per?: string
}

interface Props {
  headlines: readonly Headline[]
  /** Two in a row, behind the arrow. */
  details: readonly Figure[]
}

/** What a system has done since it runs. */
export const SystemOverview = ({ headlines, details }: Props) => (
  <ExpandableCard
    prefixIcon
    title="概览"
    style={styles.card}
    expandChildren={
      <>
        <Divider color={Colors.bgDark} style={styles.divider} />
        <View style={styles.details}>
          {details.map((figure) => (
            <Detail key={figure.label} {...figure} />
          ))}
        </View>
      </>
    }
  >
    <View style={styles.headlines}>
      {headlines.map((headline) => (
        <HeadlineFigure key={headline.label} {...headline} />
      ))}
    </View>
  </ExpandableCard>
)

function HeadlineFigure({ icon, label, help, metric, convert, per = '' }: Headline) {
  // The unit stands there without a figure, too.
  const { unit } = convert(Number(metric?.value ?? Number.NaN))
  return (
    <View style={styles.headline}>
      <Image source={icon} fadeDuration={0} />
      <View style={styles.figure}>
        <View style={styles.line}>
          <UnifiedIndicatorsValue {...metric} convert={convert} style={figureStyles.headline} />
          <Text style={figureStyles.unit}>
            {unit}
            {per}
          </Text>
        </View>
        <View style={styles.label}>
          <Text style={figureStyles.name}>{label}</Text>
          <HelpModal help={help} />
        </View>
      </View>
    </View>
  )
}

const Detail = ({ label, metric, convert }: Figure) => (
  <View style={styles.detail}>
    <Text style={figureStyles.name}>{label}</Text>
    <UnifiedIndicatorsValue {...metric} convert={convert} showUnit unitGap={2} style={figureStyles.value} />
  </View>
)

const styles = StyleSheet.create({
  card: { marginBottom: 16, paddingBottom: 8 },
  headlines: { flexDirection: 'row', marginTop: 16 },
  headline: { flex: 1, flexDirection: 'row', gap: 6 },
  figure: { flex: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 2 },
  label: { flexDirection: 'row', alignItems: 'center' },
  divider: { marginTop: 12, marginBottom: 12 },
  details: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  detail: { width: '50%', gap: 2 },
})
