import { useState } from 'react'
import { Button } from '@/components/basic/Button'
import { DatePicker } from '@/components/form/DatePicker'
import { PageContainer } from '@/components/page/PageContainer'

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
