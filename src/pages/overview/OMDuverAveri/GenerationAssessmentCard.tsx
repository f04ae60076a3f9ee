import { StyleSheet, View } from 'react-native'
import { TimePowerProgress } from '@/components/station/TimePowerProgress'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { useNavigate } from '@/hooks/useNavigate'
import type { GenerationAssessmentSummary } from '@/services/endpoints/home.records'
import { Colors, FIGURE_FONT } from '@/theme'
import { getNumber, s2n } from '@/utils/number'
import { energyPair } from './energyPair'
import { TopicCard } from './TopicCard'

/** Whether this month's generation keeps pace with what was guaranteed. */
export function GenerationAssessmentCard({ assessment }: { assessment: GenerationAssessmentSummary }) {
  const navigate = useNavigate()
  const { behindStationCount, elapsedDays, totalDays, actualE, guaranteeE } = assessment
  const { actual, guaranteed, unit } = energyPair(actualE, guaranteeE)
  return (
    <TopicCard title="发电考核" onPress={() => navigate('powerGenerationEveluation')}>
      <View style={styles.lines}>
        <Text style={styles.line}>
          当前
          <Count>{behindStationCount}</Count>
          个电站，发电进度落后时间进度
        </Text>
        <Text style={styles.line}>
          当月已过
          <Count>{elapsedDays}</Count>
          天，共计
          <Count>{totalDays}</Count>天
        </Text>
        <View style={styles.energy}>
          <Text style={styles.line}>已发</Text>
          <TextNumberToast style={[styles.figure, styles.actual]}>{actual}</TextNumberToast>
          <TextNumberToast style={styles.guaranteed}>{`/${guaranteed}`}</TextNumberToast>
          <Text style={styles.line}>{unit}</Text>
        </View>
      </View>
      <TimePowerProgress
        timePercentage={percent(assessment.timeProgress)}
        powerPercentage={percent(assessment.electricityProgress)}
      />
    </TopicCard>
  )
}

const percent = (share: unknown) => 100 * (s2n(share) ?? 0)

const Count = ({ children }: { children?: number }) => (
  <Text style={styles.figure}>{`\u00a0\u00a0${getNumber(children)}\u00a0\u00a0`}</Text>
)

const styles = StyleSheet.create({
  lines: { gap: 12, marginTop: 16, marginBottom: 8 },
  line: { fontSize: 14, lineHeight: 26, color: Colors.txtDark },
  figure: { fontFamily: FIGURE_FONT, fontSize: 20, lineHeight: 26, color: Colors.txtDark },
  energy: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  actual: { marginHorizontal: 8 },
  guaranteed: { marginRight: 8, fontSize: 14, lineHeight: 26, color: Colors.txtDark },
})
