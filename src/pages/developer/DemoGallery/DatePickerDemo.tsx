import { useState } from 'react'
import { Button } from '@/components/Button'
import { DatePicker } from '@/components/DatePicker'
import { PageContainer } from '@/components/PageContainer'

export default function DatePickerDemo() {
  const [open, setOpen] = useState(false)
  const [date, setDate] = useState('')
  return (
    <PageContainer>
      <Button onPress={() => setOpen(true)}>{date}</Button>
      <DatePicker
        visible={open}
        value={date}
        mode="date"
        format="YYYY-MM-DD"
        onOK={(picked) => {
          setOpen(false)
          setDate(picked)
        }}
        onCancel={() => setOpen(false)}
      />
    </PageContainer>
  )
}
