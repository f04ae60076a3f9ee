import { useState } from 'react'
import { LmSwitch } from '@/components/form/LmSwitch'
import { PageContainer } from '@/components/page/PageContainer'

export default function SwitchDemo() {
  const [on, setOn] = useState(false)
  return (
    <PageContainer>
      <LmSwitch aria-label="开关" value={on} bgColor="#0071E4" onValueChange={() => setOn(!on)} />
    </PageContainer>
  )
}
