import { StyleSheet } from 'react-native'
import { LoadFrame } from '@/components/page/LoadFrame'
import { LoadingIcon } from '@/components/page/LoadingIcon'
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
  return (
    <LoadFrame request={periods} onRetry={load} style={!periods.data && styles.place}>
      {periods.data && <PeriodElectricityList info={entriesOf(periods.data.data?.periodDataList)} />}
      {periods.loading && !periods.data && <LoadingIcon type="lottie" theme="tint" style={styles.icon} />}
    </LoadFrame>
  )
}

const styles = StyleSheet.create({
  place: { height: 150, justifyContent: 'center' },
  icon: { alignSelf: 'center' },
})
