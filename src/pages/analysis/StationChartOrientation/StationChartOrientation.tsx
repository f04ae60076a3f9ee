import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { GradientSectionTitle } from '@/components/basic/GradientSectionTitle'
import { DropdownSelect } from '@/components/form/DropdownSelect'
import { Empty } from '@/components/page/Empty'
import { LandscapePage } from '@/components/page/LandscapePage'
import { LoadState } from '@/components/page/LoadState'
import { useLoad } from '@/hooks/useLoad'
import { useParams } from '@/hooks/useParams'
import type { DailyCurveType } from '@/services/endpoints/dailyCurves.records'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'
import { DailyChart } from './DailyChart'
import { KindButtons } from './KindButtons'
import { daysOf, ranges } from './ranges'

export interface StationChartParams {
  stationId?: string | number
}

/** What a station earned, made or used itself on each day of the last months, over the whole screen. */
export default function StationChartOrientation() {
  const { stationId } = useParams<'StationChartOrientation'>()
  const [kind, setKind] = useState<DailyCurveType>('profit')
  const [range, setRange] = useState('1')
  const [{ data, error, loading }, load] = useLoad(
    useApi().stationDetail.curves,
    stationId ? { ...daysOf(range), queryTypes: [kind], stationId } : null,
  )
  const points = entriesOf(entriesOf(data?.data?.dataList).find(({ type }) => type === kind)?.dataList)
  const isEmpty = !stationId || (data && points.length === 0)

  return (
    <LandscapePage
      head={
        <>
          <GradientSectionTitle label="收益/发电" customStyle={styles.title} />
          <DropdownSelect options={ranges} onChange={setRange} fontSize={14} backgroundColor="transparent" />
        </>
      }
    >
      <View style={styles.chart}>
        {isEmpty && <Empty />}
        {points.length > 0 && <DailyChart key={`${kind}-${range}`} points={points} kind={kind} />}
        {!isEmpty && !data && <LoadState request={{ loading, error }} onRetry={load} />}
      </View>
      <KindButtons kind={kind} onChange={setKind} />
    </LandscapePage>
  )
}

const styles = StyleSheet.create({
  title: { flex: 1 },
  chart: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
})
