/*
 * Loads the energy a device charged and discharged and draws it as bars, with a slider below to
 * switch between days, months and years. The chosen kind drives everything: it sets the period
 * sent with the request, the way the bars are labelled and the key of the chart, which therefore
 * mounts afresh on each switch.
 */
import dayjs from 'dayjs'
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { DateSlider, type DateType } from '@/components/form/DateSlider'
import { LoadFrame } from '@/components/page/LoadFrame'
import { ChargeDischargeBars } from '@/components/storage/ChargeDischargeBars'
import { useLoad } from '@/hooks/useLoad'
import type { StorageDeviceElectricity } from '@/services/endpoints/storage.records'
import type { Endpoint } from '@/services/endpoints/types'
import { entriesOf } from '@/utils/entriesOf'
import { barLabel, barPeriod } from './barPeriod'

interface Props {
  endpoint: Endpoint<StorageDeviceElectricity>
  id: string | number
}

/** What a device took in and gave, by day, month or year. */
export function StorageEnergyBarsCard({ endpoint, id }: Props) {
  const [kind, setKind] = useState<DateType>('date')
  // `barPeriod` writes the bounds as text cut to the day, month or year, so renders on the same
  // day send equal values although `dayjs()` differs each time. By day, 10 May asks for 05/03 to
  // 05/10.
  const [request, load] = useLoad(endpoint, { id, ...barPeriod(kind, dayjs()) })
  const answer = request.data?.data
  // Depends on `kind` as well as on the answer, because the same date reads 05-03 by day and 05月
  // by month.
  const bars = useMemo(
    () =>
      entriesOf(answer?.electricityList).map(({ dateTime, ep, e }) => ({
        time: barLabel(kind, dateTime),
        charging: ep,
        disCharging: e,
      })),
    [answer, kind],
  )
  return (
    <Card titleMask title="储能充放电量" style={styles.card} blockStyle={styles.block}>
      <LoadFrame request={request} onRetry={load}>
        <ChargeDischargeBars key={kind} chartData={bars} />
      </LoadFrame>
      <View style={styles.kinds}>
        <DateSlider defaultDateType={kind} onChange={setKind} />
      </View>
    </Card>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: 12 },
  // The bars keep room for their last label.
  block: { paddingRight: 5, paddingBottom: 12 },
  kinds: { marginTop: 4, marginRight: 11 },
})
