import { StyleSheet } from 'react-native'
import rate from '@/assets/img/demand-query/rate.png'
import date from '@/assets/img/task/calendar.png'
import { IconInfoRow } from '@/components/basic/IconInfoRow'
import { StationRow } from '@/components/station/StationRow'
import { useNavigate } from '@/hooks/useNavigate'
import type { DemandRecord } from '@/services/endpoints/demand.records'
import { Atomic } from '@/theme'
import { getMoment } from '@/utils/dates'
import { MISSING } from '@/utils/number'
import { toPercent } from './toPercent'

/** Leads to the station's months, from the list as well as from a search. */
export function DemandStationCard({ station }: { station: DemandRecord }) {
  const navigate = useNavigate()
  const { stationId, stationName, connectionDate, reduceDemandRate } = station
  return (
    <StationRow
      title={stationName || MISSING}
      titleLines={2}
      onPress={() => navigate('DemandQueryMonthlyOverview', { stationId, stationName, connectionDate })}
      style={styles.card}
    >
      <IconInfoRow source={date} title="并网时间：" content={getMoment(connectionDate, 'YYYY.MM.DD')} />
      <IconInfoRow
        source={rate}
        title="降低需量（%）："
        content={toPercent(reduceDemandRate)}
        contentStyle={Atomic.fontFamilyDIN}
      />
    </StationRow>
  )
}

const styles = StyleSheet.create({ card: { marginTop: 12, marginHorizontal: 16 } })
