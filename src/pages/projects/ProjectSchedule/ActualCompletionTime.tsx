import { useState } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { StepItem } from '@/components/basic/StepItem'
import { VSteps } from '@/components/basic/VSteps'
import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { DatePicker } from '@/components/form/DatePicker'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { Text } from '@/components/text/Text'
import { useSend } from '@/hooks/useSend'
import type { PeriodTime } from '@/services/endpoints/schedule.records'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'
import { StepNumber } from '../StepNumber'
import { PeriodTimeConfirmModal } from './PeriodTimeConfirmModal'
import { useTimesPublication } from './useTimesPublication'

interface Props {
  stationId: string
  timeList: readonly PeriodTime[]
  /** Asks for the list anew, and answers whether that went well. */
  refresh: () => Promise<boolean>
}

/** When the periods ended: entered in their order, one after the other. */
export function ActualCompletionTime({ stationId, timeList, refresh }: Props) {
  const [entered, setEntered] = useState<Readonly<Record<PeriodTime['id'], string>>>({})
  const times = timeList.map((time) => ({ ...time, finishTime: entered[time.id] ?? time.finishTime }))
  const [edited, setEdited] = useState<number>()
  const [confirms, setConfirms] = useState(false)
  const underLoading = useUnderLoading()
  const [refreshing, confirm] = useSend(async () => {
    // All dates are published, with those that others have entered since the page was opened.
    if (await underLoading(refresh())) setConfirms(true)
  })
  const [publishing, publish] = useTimesPublication({
    stationId,
    timeType: 'finishTime',
    // Others may have published some while the dates stood there to be confirmed.
    faultOver: (now) => {
      const isShown = ({ id, finishTime }: PeriodTime) =>
        entered[id] || (now.find((time) => time.id === id)?.finishTime || '') === (finishTime || '')
      return times.every(isShown) ? undefined : '实际完成日期已有更新，请核对后再发布'
    },
    refresh,
  })
  const open = times.findIndex(({ finishTime }) => !finishTime)
  const editableLimit = open < 0 ? times.length - 1 : open

  const chooseTime = (finishTime: string) => {
    const period = times[edited ?? 0]
    if (period) setEntered({ ...entered, [period.id]: finishTime })
    setEdited(undefined)
  }
  return (
    <>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <VSteps lineWidth={1} lineColor={Colors.borderDark} activeLineColor={Colors.blue} iconContainerWidth={20}>
          {times.map(({ id, name, expectTime, finishTime }, index) => {
            const editable = index <= editableLimit
            return (
              <StepItem key={id} icon={<StepNumber number={index + 1} filled />}>
                <View style={styles.period}>
                  <Text style={styles.name}>{name}</Text>
                  <TimeLine label="预计交付日期" time={expectTime} />
                  <Pressable
                    role="button"
                    aria-label={`${name}实际完成日期`}
                    disabled={!editable}
                    onPress={() => setEdited(index)}
                  >
                    <TimeLine label="实际完成日期" time={finishTime} editable={editable} />
                  </Pressable>
                </View>
              </StepItem>
            )
          })}
        </VSteps>
      </ScrollView>
      <FootBar>
        <FootButton
          type="primary"
          disabled={times.every(({ finishTime }) => !finishTime)}
          loading={refreshing}
          onPress={confirm}
        >
          发布
        </FootButton>
      </FootBar>
      <DatePicker
        visible={edited !== undefined}
        mode="date"
        format="YYYY-MM-DD"
        value={times[edited ?? 0]?.finishTime}
        onOK={chooseTime}
        onCancel={() => setEdited(undefined)}
      />
      <PeriodTimeConfirmModal
        visible={confirms}
        timeList={times}
        timeTitle="实际完成日期"
        timeType="finishTime"
        publishing={publishing}
        goBack={() => publishing || setConfirms(false)}
        onOk={() => publish(times)}
      />
    </>
  )
}

const TimeLine = ({ label, time, editable = false }: { label: string; time?: string; editable?: boolean }) => (
  <View style={styles.line}>
    <Text style={[styles.text, editable && styles.editable]}>{label}</Text>
    <Text style={[styles.text, editable && styles.editable]}>{time || MISSING}</Text>
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { padding: 16 },
  period: { marginLeft: 10, paddingBottom: 20 },
  name: { marginBottom: 8, fontSize: 16, lineHeight: 20, fontWeight: '500', color: Colors.txtDark },
  line: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.borderLight,
  },
  text: { fontSize: 14, lineHeight: 20, color: Colors.txtDesc },
  editable: { color: Colors.txtDark },
})
