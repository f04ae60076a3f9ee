import dayjs from 'dayjs'
import { useState } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import arrow from '@/assets/img/common/arrow_right.png'
import down from '@/assets/img/components/icon-arrow-bottom.png'
import { Text } from '@/components/text/Text'
import { Colors, touchRoom } from '@/theme/index'
import { CustomDatePicker } from './CustomDatePicker'
import { type StepMode, stepDate } from './date/stepDate'

interface Props {
  value?: Date
  format?: string
  mode?: StepMode
  minDate?: Date
  maxDate?: Date
  /** First and last day, shown in place of the value. */
  range?: readonly [begin?: string, end?: string]
  /** Shows the arrows to the previous and the next date. */
  showStep?: boolean
  onChange: (date: Date) => void
}

/** A date to choose, with arrows to the one before and the one after it. */
export function DateStepper({
  value,
  format = 'YYYY-MM-DD',
  mode = 'date',
  minDate,
  maxDate,
  range,
  showStep = false,
  onChange,
}: Props) {
  const [open, setOpen] = useState(false)
  const close = () => setOpen(false)
  const dates = (range ? [range[0], range[1]] : [value]).map((date) => date && dayjs(date).format(format))
  const previous = value && stepDate(value, -1, mode, minDate)
  const next = value && stepDate(value, 1, mode, maxDate)
  return (
    <View style={styles.row}>
      {showStep && <Step label={`上一${names[mode]}`} back date={previous} onPress={onChange} />}
      <Pressable role="button" style={styles.date} onPress={() => setOpen(true)}>
        <Text style={styles.text}>{dates.every(Boolean) ? dates.join(' ~ ') : '请选择日期'}</Text>
        <Image source={down} style={styles.down} />
      </Pressable>
      {showStep && <Step label={`下一${names[mode]}`} date={next} onPress={onChange} />}
      <CustomDatePicker
        visible={open}
        value={value}
        mode={mode}
        format={format}
        minDate={minDate}
        maxDate={maxDate}
        onChange={onChange}
        onOk={close}
        onDismiss={close}
      />
    </View>
  )
}

const names: Record<StepMode, string> = { date: '日', month: '月', year: '年' }

interface StepProps {
  label: string
  back?: boolean
  /** Where the step leads; nowhere at the last date. */
  date?: Date
  onPress: (date: Date) => void
}

const Step = ({ label, back, date, onPress }: StepProps) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={!date}
    style={[styles.step, back && styles.back, !date && styles.last]}
    onPress={() => date && onPress(date)}
  >
    <Image source={arrow} />
  </Pressable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  date: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 12, lineHeight: 18, color: Colors.txtDark },
  down: { width: 12, height: 12, marginLeft: 4 },
  step: touchRoom(10),
  back: { transform: [{ scaleX: -1 }] },
  last: { opacity: 0.4 },
})
