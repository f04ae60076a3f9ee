import { useMemo } from 'react'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'
import { TrendChart } from './TrendChart'

/** The efficiency of the last weeks, as large as its place. */
export function TrendContent() {
  const [{ data, error, loading }, load] = useLoad(useApi().efficiency.trend)
  const weeks = useMemo(() => entriesOf(data?.data?.dataList), [data])
  if (!data) return <LoadState request={{ loading, error }} onRetry={load} />
  return weeks.length > 0 ? <TrendChart weeks={weeks} style={{ flex: 1 }} /> : <Empty />
}
