import { useMemo, useState } from 'react'
import { Charts } from '@/components/chart/Charts'
import { abnormalOption, normalOption } from '@/components/chart/rings'
import { trendOptions } from '@/components/chart/trendOptions'
import { boxes, Sample } from './Sample'

const ring = { width: 52, height: 52 }
const rings = [
  ...(
    [
      [3, 12],
      [0, 12],
      [128, 128],
      [0, 0],
    ] as const
  ).map(([overdue, all]) => abnormalOption(overdue, all)),
  ...([[5, 20], []] as const).map(([value, total]) => normalOption(value, total)),
]

export function Revenue() {
  return (
    <>
      <Sample name="trendOptions" style={boxes.white}>
        <Trend />
      </Sample>
      <Sample name="abnormalOption、normalOption" style={[boxes.white, boxes.row]}>
        {rings.map((option, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the rings never change places
          <Charts key={place} options={option} style={ring} />
        ))}
      </Sample>
    </>
  )
}

const months = ['7月', '8月', '9月', '10月', '11月', '12月']
const profits = [1.25, 3.4, null, 2.8, -0.6, 4.15]

function Trend() {
  const [selected, setSelected] = useState<number>()
  const option = useMemo(
    () =>
      trendOptions({
        currentChart: 'profit',
        unit: '万元',
        columns: months,
        points: profits.map((value) => ({ value, revenue: value && 0.456 })),
        max: 5,
        interval: 1,
        selected,
      }),
    [selected],
  )
  return <Charts options={option} height={250} windowMountVar="windowVariable" onSelected={setSelected} />
}
