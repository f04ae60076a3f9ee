import { useMemo } from 'react'
import { TouSplit } from '@/pages/analysis/RevenueAnalysis/TouSplit'
import { sharesOf } from './sharesOf'
import type { Month, Subject } from './subjects'

/** When a month's own use came about. */
export function TouSplitPanel({ data, unit }: { data: Month; unit: Subject['unit'] }) {
  return <TouSplit shares={useMemo(() => sharesOf(data, unit), [data, unit])} />
}
