import { useMemo, useState } from 'react'
import { Charts } from '@/components/chart/Charts'
import { getOptions } from './getOptions'
import type { ChartSeries } from './scaleGroup'

interface Props {
  seriesData: readonly ChartSeries[]
  /** The labels of the columns. */
  xAxisData: readonly string[]
  selectedIndex: number
  /** A column was tapped. */
  onSelected: (index: number) => void
  showLegend?: boolean
}

/** Bars and lines over the same columns. */
export function Chart({ seriesData, xAxisData, selectedIndex, onSelected, showLegend }: Props) {
  const [selectedLengend, setSelectedLengend] = useState<Record<string, boolean>>({})
  const options = useMemo(
    () => getOptions({ seriesData, xAxisData, selectedIndex, showLegend, selectedLengend }),
    [seriesData, xAxisData, selectedIndex, showLegend, selectedLengend],
  )
  return (
    <Charts
      options={options}
      height={seriesData.length > 3 ? 230 : 205}
      windowMountVar="windowVariable"
      onSelected={onSelected}
      onLengendClick={({ selected }) => setSelectedLengend(selected)}
    />
  )
}
