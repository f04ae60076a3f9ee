import dayjs from 'dayjs'
import { useMemo, useState } from 'react'
import { Charts } from '@/components/chart/Charts'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { LoadFrame } from '@/components/page/LoadFrame'
import { useSource } from '@/hooks/useSource'
import { useWorkspace } from '@/workspace/useWorkspace'
import type { CardProps } from '../types'
import { type DayEnergy, weekEnergy, weekOption } from './dayEnergy'
import { energyLooks } from './looks'

const none: readonly DayEnergy[] = []

/** What a site made on each of seven days, and what the sun allowed. */
export function DaysChart({ id }: CardProps) {
  const toast = useToast()
  const { marksTap, days: look } = energyLooks[useWorkspace().id]
  const lastDay = dayjs().subtract(look.daysAgo, 'day').format('YYYY-MM-DD')
  const [days = none, request, load] = useSource(weekEnergy, id ? { id, lastDay } : null, (reason) =>
    toast(reason, SHORT),
  )
  const [selected, setSelected] = useState(-1)
  const options = useMemo(() => weekOption(days, look, selected), [days, look, selected])
  return (
    <LoadFrame request={request} onRetry={load}>
      <Charts options={options} height={230} onSelected={marksTap ? setSelected : undefined} />
    </LoadFrame>
  )
}
