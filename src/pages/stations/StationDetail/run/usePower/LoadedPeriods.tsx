import { StyleSheet } from 'react-native'
import { LoadState } from '@/components/page/LoadState'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'
import { PeriodElectricityList } from './PeriodElectricityList'

interface Props {
  stationId: string
  timeType: 'day' | 'month' | 'year'
  /** As the time type writes them: a year is "2026". */
  startTime: string
  endTime: string
}

/** What a park has used in some time, by the periods of the day's prices. */
export function LoadedPeriods({ stationId, ...span }: Props) {
  const [periods, load] = useLoad(useApi().stationV3Run.electricityPeriod, { id: stationId, ...span })
  if (periods.data) return <PeriodElectricityList info={entriesOf(periods.data.data?.periodDataList)} />
  return <LoadState failed={!periods.loading && !!periods.error} onRetry={load} style={styles.place} />
}

const styles = StyleSheet.create({ place: { minHeight: 150 } })
