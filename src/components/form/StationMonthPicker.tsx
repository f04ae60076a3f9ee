import dayjs from 'dayjs'
import { useState } from 'react'
import { Image, Pressable, StyleSheet } from 'react-native'
import arrow from '@/assets/img/pickers/icon-drowdown.png'
import { Text } from '@/components/text/Text'
import { useFollowingState } from '@/hooks/useFollowingState'
import { Colors } from '@/theme/index'
import { CustomDatePicker } from './CustomDatePicker'

const FORMAT = 'YYYY/MM'

interface Props {
  /** A date, or its ISO text; last month without it. */
  value?: Date | string
  /** Gets the month as "2024/03", too. */
  onChange: (label: string, month: Date) => void
}

/** The month that a station's figures are shown for: a whole one, so last month at the latest. */
export function StationMonthPicker({ value, onChange }: Props) {
  const [open, setOpen] = useState(false)
  const lastMonth = dayjs().subtract(1, 'month')
  // As text, because an owner may build a new date at each render.
  const [month, setMonth] = useFollowingState(dayjs(value ?? lastMonth).format(FORMAT))
  const close = () => setOpen(false)

  function choose(date: Date) {
    const label = dayjs(date).format(FORMAT)
    setMonth(label)
    onChange(label, date)
  }

  return (
    <>
      <Pressable role="button" aria-label={`月份 ${month}`} style={styles.field} onPress={() => setOpen(true)}>
        <Text style={styles.month}>{month}</Text>
        <Image source={arrow} style={styles.arrow} />
      </Pressable>
      <CustomDatePicker
        visible={open}
        mode="month"
        format={FORMAT}
        value={dayjs(month).toDate()}
        maxDate={lastMonth.toDate()}
        onChange={choose}
        onOk={close}
        onDismiss={close}
      />
    </>
  )
}

const styles = StyleSheet.create({
  field: { height: 40, flexDirection: 'row', alignItems: 'center' },
  month: { fontSize: 14, color: Colors.txtDark },
  arrow: { width: 7, height: 6, marginLeft: 4 },
})
