import { useMemo, useState } from 'react'
import { View } from 'react-native'
import { Charts } from '@/components/chart/Charts'
import type { YearFigure } from '@/services/endpoints/calculation.records'
import { entriesOf } from '@/utils/entriesOf'
import { yearChartOption } from './yearChartOption'

interface Props {
  chartData?: readonly YearFigure[]
  unit: string
}

const HEIGHT = 175

/** How a figure goes on over the years. */
export function YearFigureChart({ chartData, unit }: Props) {
  const [selected, setSelected] = useState<number>()
  const option = useMemo(() => {
    const years = entriesOf(chartData)
    return years.length > 0 ? yearChartOption(years, unit, selected) : undefined
  }, [chartData, unit, selected])
  if (!option) return <View style={{ height: HEIGHT }} />
  return <Charts options={option} height={HEIGHT} windowMountVar="windowVariable" onSelected={setSelected} />
}
