import dayjs from 'dayjs'
import { useState } from 'react'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'

interface Week {
  /** 0 ends today. */
  ago: number
  /** When the station began, as far as it was known when this week was chosen. */
  since?: string
}

const FORMAT = 'YYYY-MM-DD'

/** A station week by week, back to the day on which it began. */
export function useSevenDays(stationId: string) {
  const [week, setWeek] = useState<Week>({ ago: 0 })
  const end = dayjs().subtract(week.ago, 'week')
  const begin = end.subtract(6, 'day').format(FORMAT)
  const [request, load] = useLoad(
    useApi().productions.getSevenProfit,
    { id: stationId, endDate: end.format(FORMAT) },
    undefined,
    (known) => ({ startDate: since && since > begin ? since : begin, ...known }),
  )

  const dayProfit = request.data?.data
  // Of a station that does not tell it, every week can be seen.
  const since: string | undefined = request.data ? dayjs(dayProfit?.productionTime ?? 0).format(FORMAT) : week.since
  const go = (weeks: number) => () => setWeek({ ago: week.ago + weeks, since })
  return {
    dayProfit,
    request,
    load,
    earlier: since && since < begin ? go(1) : undefined,
    later: week.ago > 0 ? go(-1) : undefined,
  }
}
