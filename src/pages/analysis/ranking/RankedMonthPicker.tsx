import dayjs from 'dayjs'
import { useState } from 'react'
import { Image, Pressable, StyleSheet } from 'react-native'
import arrow from '@/assets/img/common/triangle-white.png'
import { CustomDatePicker } from '@/components/form/CustomDatePicker'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { rankedMonths } from './months'

const FORMAT = 'YYYY/MM'

interface Props {
  value: Date
  onChange: (month: Date) => void
}

/** The month of a ranking, on its banner. */
export function RankedMonthPicker({ value, onChange }: Props) {
  const [open, setOpen] = useState(false)
  const close = () => setOpen(false)
  const month = dayjs(value).format(FORMAT)
  return (
    <CustomDatePicker
      visible={open}
      mode="month"
      format={FORMAT}
      value={value}
      {...rankedMonths()}
      onChange={onChange}
      onOk={close}
      onDismiss={close}
    >
      <Pressable role="button" aria-label={`月份 ${month}`} onPress={() => setOpen(true)} style={styles.trigger}>
        <Text style={styles.month}>{month}</Text>
        <Image source={arrow} fadeDuration={0} style={styles.arrow} />
      </Pressable>
    </CustomDatePicker>
  )
}

const styles = StyleSheet.create({
  trigger: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 44 },
  month: { fontSize: 14, lineHeight: 20, color: Colors.white },
  arrow: { width: 8, height: 5 },
})
