import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { useConvert } from '@/hooks/useConvert'
import type { CleanAnalysis } from '@/services/endpoints/cleaning.records'
import { Colors } from '@/theme'
import { getMoment } from '@/utils/dates'
import { MISSING } from '@/utils/number'

const day = (date?: string | null) => getMoment(date, 'YYYY/MM/DD')

/** Until the recommended day this is advice, afterwards the report of the last cleaning. */
export const CleaningCard = ({ analysis }: { analysis: CleanAnalysis }) =>
  analysis.cleanRecommendCycleCode === 'near_clean' ? <Advice {...analysis} /> : <Report {...analysis} />

function Advice({
  nextCleanRecommendDate,
  nextCleanRecommendDays,
  nextCleanCost,
  nextCleanPaybackDays,
}: CleanAnalysis) {
  const { cnyConvert } = useConvert()
  const [cost, costUnit] = cnyConvert(nextCleanCost)
  return (
    <Card titleMask title="清洗建议" contentStyle={styles.content} options={[<Tag key="tag" text="未到建议清洗日" />]}>
      <Figure
        label="建议最佳清洗日"
        value={day(nextCleanRecommendDate)}
        unit={`，剩余${nextCleanRecommendDays ?? MISSING}天`}
        isUnitStrong
      />
      <View style={styles.row}>
        <Figure label="预计清洗成本" value={cost} unit={costUnit} />
        <Figure label="清洗成本回本（预计）" value={nextCleanPaybackDays} unit="天" />
      </View>
    </Card>
  )
}

function Report({
  latestCleanDate,
  latestCleanCost,
  latestCleanTotalBenefit,
  latestCleanPaybackDays,
  nextCleanRecommendDate,
}: CleanAnalysis) {
  const { cnyConvert } = useConvert()
  const [benefit, benefitUnit] = cnyConvert(latestCleanTotalBenefit)
  const [cost, costUnit] = cnyConvert(latestCleanCost)
  return (
    <Card
      titleMask
      title="清洗报告"
      contentStyle={styles.content}
      options={[<Tag key="tag" text={`本次清洗时间：${day(latestCleanDate)}`} />]}
    >
      <Figure label="清洗后挽回损失约" value={benefit} unit={`${benefitUnit}（截止昨日）`} />
      <View style={styles.row}>
        <Figure label="本次清洗成本" value={cost} unit={costUnit} />
        <Figure label="清洗成本回本（预计）" value={latestCleanPaybackDays} unit="天" />
      </View>
      <Text style={styles.next}>推荐下次清洗日：{day(nextCleanRecommendDate)}</Text>
    </Card>
  )
}

const Tag = ({ text }: { text: string }) => (
  <Text numberOfLines={1} style={styles.tag}>
    {text}
  </Text>
)

interface FigureProps {
  label: string
  value?: string | number | null
  unit: string
  isUnitStrong?: boolean
}

const Figure = ({ label, value, unit, isUnitStrong }: FigureProps) => (
  <View>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.line}>
      <TextNumberToast style={styles.value}>{value ?? MISSING}</TextNumberToast>
      <Text style={isUnitStrong ? styles.strongUnit : styles.unit}>{unit}</Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  content: { gap: 16 },
  tag: {
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: Colors.bgLight,
    fontSize: 12,
    lineHeight: 20,
    color: Colors.txtLight,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 16 },
  label: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  value: { fontSize: 20, lineHeight: 28, color: Colors.txtDark },
  unit: { fontSize: 10, color: Colors.txtLight },
  strongUnit: { fontSize: 12, fontWeight: 'bold', color: Colors.txtDark },
  next: {
    paddingTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.borderLight,
    fontSize: 12,
    lineHeight: 18,
    color: Colors.txtDark,
  },
})
