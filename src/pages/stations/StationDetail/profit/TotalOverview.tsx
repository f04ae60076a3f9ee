import { Image, StyleSheet, View } from 'react-native'
import totalProfit from '@/assets/img/station-profit/total-profit.png'
import { ExpandableCard } from '@/components/basic/ExpandableCard'
import { Text } from '@/components/text/Text'
import { UnifiedIndicatorsValue } from '@/components/text/UnifiedIndicatorsValue'
import type { MetricValue } from '@/services/endpoints/metric'
import type { ProfitOverview } from '@/services/endpoints/profit.records'
import { unitConvertIncome } from '@/utils/convert'
import { figureStyles } from './figureStyles'

/** All that a station has earned, and which part of it came from the sun. */
export const TotalOverview = ({ data }: { data?: ProfitOverview }) => (
  <ExpandableCard
    style={styles.card}
    expandChildren={
      <View style={styles.parts}>
        <Part label="光伏累计收益" metric={data?.totalProfitPV} />
        <Part label="储能累计收益" metric={data?.totalProfitSS} />
      </View>
    }
  >
    <View style={styles.total}>
      <Image source={totalProfit} fadeDuration={0} />
      <Text style={styles.name}>累计总收益</Text>
      <UnifiedIndicatorsValue
        {...data?.totalProfit}
        convert={unitConvertIncome}
        showUnit
        unitGap={2}
        style={figureStyles.headline}
      />
    </View>
  </ExpandableCard>
)

const Part = ({ label, metric }: { label: string; metric?: MetricValue }) => (
  <View style={styles.part}>
    <UnifiedIndicatorsValue {...metric} convert={unitConvertIncome} showUnit unitGap={2} style={figureStyles.value} />
    <Text style={figureStyles.name}>{label}</Text>
  </View>
)

const styles = StyleSheet.create({
  card: { marginBottom: 16, paddingTop: 10, paddingBottom: 8 },
  total: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, marginLeft: 8, fontSize: 14, color: figureStyles.headline.color },
  parts: { flexDirection: 'row', marginTop: 12 },
  part: { flex: 1, alignItems: 'center', gap: 2 },
})
