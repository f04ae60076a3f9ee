import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { stepPictures } from '@/components/basic/stepPictures'
import { WizardSteps } from '@/components/basic/WizardSteps'
import { Text } from '@/components/text/Text'
import type { PeriodTime } from '@/services/endpoints/schedule.records'
import { Colors } from '@/theme'
import { withExpectedTime } from './expectedTimes'
import { PeriodTimeConfirmModal } from './PeriodTimeConfirmModal'
import { StageDateField } from './StageDateField'
import { useTimesPublication } from './useTimesPublication'

interface Props {
  stationId: string
  timeList: readonly PeriodTime[]
  /** Shows the list as it is now. */
  refresh: () => Promise<unknown>
}

/** Asks period by period when the project is to be so far. */
export function EstimatedFinishTime({ stationId, timeList, refresh }: Props) {
  const [times, setTimes] = useState(timeList)
  const [current, setCurrent] = useState(0)
  const [confirms, setConfirms] = useState(false)
  const [publishing, publish] = useTimesPublication({
    stationId,
    timeType: 'expectTime',
    // They are published once, be it by somebody else or by a try whose answer was lost.
    faultOver: ([first]) => (first?.expectTime ? '预计完成日期已发布' : undefined),
    refresh,
  })
  const isLast = current === times.length - 1
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text role="heading" style={styles.title}>
        预计完成时间
      </Text>
      <WizardSteps
        current={current}
        steps={times.map(({ name }, index) => ({ label: name, picture: pictureOf(index, current) }))}
        style={styles.steps}
        labelStyle={styles.name}
      />
      <StageDateField
        currentTime={times[current]?.expectTime}
        currStep={current}
        minimumDate={times[current - 1]?.expectTime}
        chooseTime={(date) => setTimes(withExpectedTime(times, current, date))}
        onOk={() => (isLast ? setConfirms(true) : setCurrent(current + 1))}
        onCancel={() => setCurrent(current - 1)}
      />
      <PeriodTimeConfirmModal
        visible={confirms}
        timeList={times}
        timeTitle="预计完成日期"
        timeType="expectTime"
        publishing={publishing}
        goBack={() => publishing || setConfirms(false)}
        onOk={() => publish(times)}
      />
    </ScrollView>
  )
}

const pictureOf = (index: number, current: number) =>
  (index < current ? undefined : stepPictures[index === current ? 'active' : 'waiting'][index]) ?? stepPictures.over

const styles = StyleSheet.create({
  page: { padding: 16 },
  title: { marginBottom: 20, fontSize: 14, lineHeight: 20, color: Colors.black },
  steps: { marginHorizontal: -16, marginBottom: 28 },
  name: { maxWidth: 76, textAlign: 'center' },
})
