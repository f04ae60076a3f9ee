import { Image, Pressable, StyleSheet, View } from 'react-native'
import schedule from '@/assets/img/project/upload.png'
import { StepItem } from '@/components/basic/StepItem'
import { VSteps } from '@/components/basic/VSteps'
import { Text } from '@/components/text/Text'
import type { MilestoneItem, PeriodCode, PeriodProgress } from '@/services/endpoints/projects.records'
import { Colors, Dimension, touchRoom } from '@/theme'
import { isDelivered } from './getStatus'
import { MatterBox } from './MatterBox'
import { MatterMark } from './MatterMark'

interface Props {
  mainMatterList: readonly MilestoneItem[]
  period: PeriodProgress['period']
  jumpToProjProgress: (period?: PeriodCode) => void
  /** Missing for those who have no say in the schedule. */
  jumpToSchedule?: () => void
}

/** The matters of a construction project in their order, on both sides of a line that ends with the delivery. */
export function MilestoneTimeline({ mainMatterList, period, jumpToProjProgress, jumpToSchedule }: Props) {
  const isOver = Boolean(mainMatterList.at(-1)?.subMatterTime)
  const steps = mainMatterList.map((matter, index) => (
    <StepItem key={`${matter.periodCode} ${matter.name}`} icon={<MatterMark matter={matter} isOver={isOver} />}>
      <MatterBox
        matter={matter}
        isLeft={index % 2 === 1}
        isLast={index === mainMatterList.length - 1}
        onPress={() => jumpToProjProgress(matter.periodCode)}
      />
    </StepItem>
  ))
  return (
    <View style={styles.card}>
      <View style={styles.titleRow}>
        <Text role="heading" style={styles.title}>
          项目里程碑
        </Text>
        {jumpToSchedule && (
          <Pressable role="button" aria-label="项目待办" style={touchRoom(12)} onPress={jumpToSchedule}>
            <Image source={schedule} style={styles.schedule} />
          </Pressable>
        )}
      </View>
      <VSteps
        current={period?.order ?? 0}
        lineWidth={1}
        lineColor="#F8F1F7"
        activeLineColor="#F9EEF2"
        iconContainerWidth={30}
        stepPosition="middle"
        contentStyle={styles.content}
        leftContentStyle={styles.leftContent}
        style={styles.steps}
      >
        {[
          ...steps,
          <StepItem key="end" icon={null}>
            <View />
          </StepItem>,
        ]}
      </VSteps>
      <View style={[styles.end, isDelivered(period) && styles.delivered]}>
        <Text style={[styles.endText, isDelivered(period) && styles.deliveredText]}>
          {isDelivered(period) ? '已交付' : '待交付'}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { marginTop: 16, padding: 16, paddingTop: 20, borderRadius: 12, backgroundColor: Colors.white },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 16 },
  title: { fontSize: 16, fontWeight: 'bold', color: Colors.txtDark },
  schedule: { width: 18, height: 18 },
  // Browsers measure in whole points only: halves of them would let the line waver.
  steps: { width: 2 * Math.floor((Dimension.deviceW - 64) / 2) },
  content: { marginTop: 3, marginLeft: 8 },
  leftContent: { marginLeft: 0, marginRight: 8 },
  end: {
    alignSelf: 'center',
    width: 90,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: '#EAF3FE',
  },
  delivered: { backgroundColor: Colors.primary },
  endText: { fontSize: 12, color: '#8CBDF6' },
  deliveredText: { color: Colors.white },
})
