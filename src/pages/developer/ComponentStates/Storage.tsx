/*
 * Shows the storage charts and status titles. `Storage` holds the chosen date; the curve card
 * changes it, and the hourly chart options are then rebuilt for that day. The bars and status
 * summaries are fixed data.
 */
import dayjs from 'dayjs'
import { useMemo, useState } from 'react'
import { ChargeDischargeBars } from '@/components/storage/ChargeDischargeBars'
import { getOption } from '@/components/storage/powerCurveOption'
import { StatusTitle } from '@/components/storage/StatusTitle'
import { StoragePowerCurveCard } from '@/components/storage/StoragePowerCurveCard'
import { boxes, Sample } from './Sample'

/**
 * Seven days ending today: index 6 adds 0 days and index 0 goes back six. The dates are fixed when
 * the module loads. Discharge is 0.9 of the charge, so 420 gives 378, and `charging &&` keeps null
 * as null.
 */
const days = [420, 410, null, 390, 405, 0, 260].map((charging, day) => ({
  time: dayjs()
    .add(day - 6, 'day')
    .format('MM-DD'),
  charging,
  disCharging: charging && 0.9 * charging,
}))

const troubled = { abnormalStatusSummaries: [4001, 3001, 3003, 3002].map((status) => ({ status })), abnormalCount: 4 }

/** W by hour: charged at night and at noon, giving at both peaks. */
const powerAt = (hour: number) =>
  hour < 6 || hour === 12 ? -80_000 : hour % 12 > 7 && hour % 12 < 11 ? 95_000 * Math.sin(hour % 12) : 0

export function Storage() {
  const [date, setDate] = useState(() => new Date())
  // `date` is the only input, so the options keep their identity until another day is picked.
  const option = useMemo(() => {
    // Hours are added to the start of the day, so the time of day in `date` has no effect. Values
    // and axis labels both come from this list and stay equal in length.
    const times = Array.from({ length: 24 }, (_, hour) => dayjs(date).startOf('day').add(hour, 'hour'))
    return getOption({
      chartData: times.map((_, hour) => powerAt(hour)),
      xAxis: times.map((time) => time.format('YYYY-MM-DD HH:mm:ss')),
    })
  }, [date])
  return (
    <>
      <Sample name="StoragePowerCurveCard">
        <StoragePowerCurveCard date={date} dateChange={setDate} option={option} />
      </Sample>
      <Sample name="ChargeDischargeBars" style={boxes.white}>
        <ChargeDischargeBars chartData={days} />
      </Sample>
      <Sample name="StatusTitle" style={[boxes.white, { gap: 12 }]}>
        <StatusTitle title="系统监测" summary={{ abnormalCount: 0, normalCount: 1 }} />
        <StatusTitle title="系统监测" summary={troubled} />
      </Sample>
    </>
  )
}
