import { StyleSheet } from 'react-native'
import { Card } from '@/components/basic/Card'
import { LoadState } from '@/components/page/LoadState'
import { Text } from '@/components/text/Text'
import type { FaultRepairAssessment } from '@/services/endpoints/tasks.records'
import type { RequestState } from '@/services/useRequest'
import { Colors } from '@/theme'
import { summaryOf } from './summary'

interface Props {
  request: RequestState<FaultRepairAssessment>
  onRetry: () => void
  stationName?: string
}

/** How the repair went, in words. */
export function AnalysisCard({ request, onRetry, stationName }: Props) {
  const { data, loading } = request
  const assessment = data?.data
  return (
    <Card titleMask title="评估分析" style={styles.card} contentStyle={styles.sentences}>
      {assessment ? (
        summaryOf(assessment, stationName).map((sentence) => (
          <Text key={sentence[0]?.text} style={styles.sentence}>
            {sentence.map(({ text, color }, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a sentence keep their places
              <Text key={index} style={color && [styles.figure, { color }]}>
                {text}
              </Text>
            ))}
          </Text>
        ))
      ) : (
        <LoadState request={request} failed={!data && !loading} onRetry={onRetry} style={styles.waiting} />
      )}
    </Card>
  )
}

const styles = StyleSheet.create({
  // The page keeps the distance to the devices, also where a long text scrolls.
  card: { marginBottom: 0 },
  sentences: { gap: 12 },
  sentence: { fontSize: 14, lineHeight: 22, color: Colors.txtLight },
  figure: { fontWeight: 'bold' },
  waiting: { minHeight: 180 },
})
