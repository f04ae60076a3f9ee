import { useMemo, useRef } from 'react'
import { View } from 'react-native'
import { Charts, type ChartsHandle } from '@/components/chart/Charts'
import { peakOption } from './peakOption'

/** The power of one day with its peak: 289 figures in kW, every five minutes from 00:00 to 24:00. */
export function PowerChart({ data }: { data: readonly number[] }) {
  const chart = useRef<ChartsHandle>(null)
  const options = useMemo(() => peakOption(data), [data])
  return (
    <View style={{ height: 230 }} onTouchEnd={() => chart.current?.reload()}>
      <Charts ref={chart} options={options} height={200} />
    </View>
  )
}
