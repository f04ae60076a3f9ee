import { useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import arrow from '@/assets/img/components/icon-right-arrow.png'
import calendar from '@/assets/img/project/calendar.png'
import { Button } from '@/components/basic/Button'
import { DatePicker } from '@/components/form/DatePicker'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'

/** What is asked for in each step. */
const PROJECT_STAGE = ['“项目申报”预计完成日期', '“项目施工”预计完成日期', '“并网发电”预计完成日期', '项目预计交付日期']

interface Props {
  currentTime?: string
  currStep: number
  minimumDate?: string
  chooseTime: (date: string) => void
  /** "下一步" */
  onOk: () => void
  /** "上一步" */
  onCancel: () => void
}

/** The date of one step, and the ways to the steps beside it. */
export function StageDateField({ currentTime, currStep, minimumDate, chooseTime, onOk, onCancel }: Props) {
  const [choosing, setChoosing] = useState(false)
  return (
    <>
      <Pressable role="button" style={styles.field} onPress={() => setChoosing(true)}>
        <Text style={styles.required}>*</Text>
        <Image source={calendar} fadeDuration={0} style={styles.calendar} />
        <Text style={[styles.text, currentTime ? styles.date : null]}>
          {currentTime || (PROJECT_STAGE[currStep] ?? '预计完成日期')}
        </Text>
        <Image source={arrow} fadeDuration={0} style={styles.arrow} />
      </Pressable>
      <View style={styles.buttons}>
        {currStep > 0 && (
          <Button size="base" style={styles.button} onPress={onCancel}>
            上一步
          </Button>
        )}
        <Button type="primary" size="base" style={styles.button} disabled={!currentTime} onPress={onOk}>
          下一步
        </Button>
      </View>
      <DatePicker
        visible={choosing}
        mode="date"
        format="YYYY-MM-DD"
        value={currentTime}
        minimumDate={minimumDate || undefined}
        maximumDate="2100-12-31"
        onOK={(date) => {
          setChoosing(false)
          chooseTime(date)
        }}
        onCancel={() => setChoosing(false)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  field: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.bgLight,
  },
  required: { fontSize: 14, color: Colors.red },
  calendar: { width: 16, height: 16 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  date: { color: Colors.txtDesc },
  arrow: { width: 16, height: 16 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 24 },
  button: { flex: 1, marginBottom: 0, borderRadius: Dimension.radiusBase },
})
